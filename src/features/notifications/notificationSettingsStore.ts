/*
 * Holds the switch for push notifications in a persisted store, off at first. The hook and the
 * hydrate function below belong to that one store.
 */
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.NOTIFICATION_SETTINGS,
  name: 'Notification settings',
  initial: { pushNotificationsEnabled: false },
  actions: (set) => ({
    setPushNotificationsEnabled: (pushNotificationsEnabled: boolean) => set({ pushNotificationsEnabled }),
  }),
});

export const useNotificationSettingsStore = store.useStore;
export const hydrateSavedNotificationSettings = store.hydrate;
