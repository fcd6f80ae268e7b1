import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';

const INITIAL = { autoplayEnabled: true, autoplayOnlyOnWifi: true, dataSaverMode: false };

type VideoSettings = typeof INITIAL;

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.VIDEO_SETTINGS,
  name: 'Video settings',
  initial: INITIAL,
  restore: ({ autoplayEnabled, autoplayOnlyOnWifi, dataSaverMode }) => {
    const saved = { autoplayEnabled, autoplayOnlyOnWifi, dataSaverMode };
    const isComplete = Object.values(saved).every((value) => typeof value === 'boolean');
    return isComplete ? (saved as VideoSettings) : null;
  },
  actions: (set) => ({
    setAutoplayEnabled: (autoplayEnabled: boolean) => set({ autoplayEnabled }),
    setAutoplayOnlyOnWifi: (autoplayOnlyOnWifi: boolean) => set({ autoplayOnlyOnWifi }),
    setDataSaverMode: (dataSaverMode: boolean) => set({ dataSaverMode }),
  }),
});

export const useVideoSettingsStore = store.useStore;
export const hydrateSavedVideoSettings = store.hydrate;
