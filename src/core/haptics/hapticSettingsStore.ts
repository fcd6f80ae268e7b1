import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.HAPTIC_SETTINGS,
  name: 'Haptic settings',
  initial: { hapticsEnabled: true },
  actions: (set) => ({ setHapticsEnabled: (hapticsEnabled: boolean) => set({ hapticsEnabled }) }),
});

/** Vibration can't be switched off on any screen yet: one that offers it also calls `hydrateSavedHapticSettings` at start-up. */
export const useSettingsStore = store.useStore;
export const hydrateSavedHapticSettings = store.hydrate;
