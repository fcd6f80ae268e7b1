import { askForNotifications, hasAskedForNotifications } from '#/core/notifications/notificationQuestion';
import { getNotificationPermission } from '#/platform/notificationPermission';

/** For who hasn't been asked on this phone, or answered "Maybe later": once. True when they allow it. */
export async function askForNotificationsOnce(): Promise<boolean> {
  const found = await getNotificationPermission();
  if (found.status === 'granted' || (await hasAskedForNotifications())) return false;
  return (await askForNotifications(found)).status === 'granted';
}
