import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { getNotificationPermission, requestNotificationPermission } from '#/platform/notificationPermission';

const KEY = SECURE_STORE_KEYS.NOTIFICATION_QUESTION;

/** For who hasn't been asked, or answered "Maybe later": once on this phone. True when they allow it. */
export async function askForNotificationsOnce(): Promise<boolean> {
  const { status, canAskAgain } = await getNotificationPermission();
  if (status !== 'undetermined' || !canAskAgain || (await secureStoreStorage.getItem(KEY))) return false;
  await secureStoreStorage.setItem(KEY, 'asked');
  return (await requestNotificationPermission()).status === 'granted';
}
