import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.VIDEO_SETTINGS,
  name: 'Video settings',
  initial: { autoplayEnabled: true, autoplayOnlyOnWifi: true, dataSaverMode: false },
  actions: (set) => ({
    setAutoplayEnabled: (autoplayEnabled: boolean) => set({ autoplayEnabled }),
    setAutoplayOnlyOnWifi: (autoplayOnlyOnWifi: boolean) => set({ autoplayOnlyOnWifi }),
    setDataSaverMode: (dataSaverMode: boolean) => set({ dataSaverMode }),
  }),
});

export const useVideoSettingsStore = store.useStore;
export const hydrateSavedVideoSettings = store.hydrate;
