import type { NotificationPermission } from './notificationPermission';

const STATUS = { granted: 'granted', denied: 'denied', prompt: 'undetermined' } as const;

export async function getNotificationPermission(): Promise<NotificationPermission> {
  // `Notification.permission` would know too, but says "denied" to a browser without a window, whatever was granted.
  const { state } = await navigator.permissions.query({ name: 'notifications' });
  return { status: STATUS[state], canAskAgain: state === 'prompt' };
}

export async function requestNotificationPermission(): Promise<NotificationPermission> {
  // Some browsers have no notifications, and none has them on an insecure page.
  if ('Notification' in window) await Notification.requestPermission();
  return getNotificationPermission();
}
