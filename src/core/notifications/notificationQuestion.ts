import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import {
  type NotificationPermission,
  requestNotificationPermission,
} from '#/platform/notificationPermission';

const KEY = SECURE_STORE_KEYS.NOTIFICATION_QUESTION;

/** Lets the system ask the person. This phone remembers it: Android says "denied" also before anybody was asked. */
export function askForNotifications(): Promise<NotificationPermission> {
  secureStoreStorage.setItem(KEY, 'asked').catch((error: unknown) => {
    console.warn('The question for notifications was not remembered', messageOf(error));
  });
  return requestNotificationPermission();
}

export const hasAskedForNotifications = async (): Promise<boolean> =>
  (await secureStoreStorage.getItem(KEY)) !== null;
