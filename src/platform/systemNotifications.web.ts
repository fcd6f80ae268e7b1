import { getNotificationPermission } from './notificationPermission';
import type { NotificationTap, SystemNotification } from './systemNotifications';

export type { NotificationTap, SystemNotification };

const shown = new Set<Notification>();
const listeners = new Set<(tap: NotificationTap) => void>();

/** Nothing is pushed to a browser, and it shows what the app tells it to in its own way. */
export function presentNotifications(): void {}

export async function showSystemNotification({ id, title, body, data }: SystemNotification): Promise<void> {
  if ((await getNotificationPermission()).status !== 'granted') return;
  const notification = new Notification(title, { body, tag: id });
  shown.add(notification);
  notification.onclose = () => shown.delete(notification);
  notification.onclick = () => {
    notification.close();
    window.focus();
    for (const listener of listeners) listener({ id, data });
  };
}

export async function clearSystemNotifications(): Promise<void> {
  for (const notification of shown) notification.close();
  shown.clear();
}

export function onNotificationTap(listener: (tap: NotificationTap) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** A page that isn't open isn't started by a press. */
export const getLastNotificationTap = (): NotificationTap | null => null;

export const forgetLastNotificationTap = (): void => {};
