import { messageOf } from '#/core/api/messageOf';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import {
  type NotificationPermission,
  requestNotificationPermission,
} from '#/platform/notificationPermission';

const KEY = SECURE_STORE_KEYS.NOTIFICATION_QUESTION;

interface Answer extends Pick<NotificationPermission, 'status'> {
  /** False where the system asks nobody any more: only its settings help then. */
  wasAsked: boolean;
}

/**
 * Lets the system ask the person. This phone remembers it: Android says "denied" also before anybody was asked, and on a
 * new phone, to which the old one's settings were copied, even that it can't ask again.
 */
export async function askForNotifications(before: NotificationPermission): Promise<Answer> {
  secureStoreStorage.setItem(KEY, 'asked').catch((error: unknown) => {
    console.warn('The question for notifications was not remembered', messageOf(error));
  });
  const { status, canAskAgain } = await requestNotificationPermission();
  return { status, wasAsked: status === 'granted' || before.canAskAgain || canAskAgain };
}

export const hasAskedForNotifications = async (): Promise<boolean> =>
  (await secureStoreStorage.getItem(KEY)) !== null;
