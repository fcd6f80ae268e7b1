import type { NotificationPermission } from './notificationPermission';

const STATUS = { granted: 'granted', denied: 'denied', default: 'undetermined' } as const;

export async function getNotificationPermission(): Promise<NotificationPermission> {
  // Some browsers have no notifications, and none has them on an insecure page.
  const status = 'Notification' in window ? STATUS[Notification.permission] : 'denied';
  return { status, canAskAgain: status === 'undetermined' };
}

export async function requestNotificationPermission(): Promise<NotificationPermission> {
  if ('Notification' in window) await Notification.requestPermission();
  return getNotificationPermission();
}
