import { messageOf } from '#/core/api/messageOf';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { inOrder } from '#/core/storage/inOrder';
import { keyValueStorage } from '#/platform/keyValueStorage';
import type { AppNotification } from './records';

// The last list, for the time until the database has answered.

const keyOf = (userId: string) => `notifications_cache_${userId}`;

export async function getStoredNotifications(userId: string): Promise<AppNotification[] | null> {
  const key = keyOf(userId);
  try {
    const stored: unknown = JSON.parse((await inOrder(key, () => keyValueStorage.getItem(key))) ?? 'null');
    return Array.isArray(stored) ? stored : null;
  } catch (error) {
    console.error('Error loading cached notifications:', messageOf(error));
    return null;
  }
}

export function storeNotifications(userId: string, notifications: AppNotification[]): void {
  const key = keyOf(userId);
  inOrder(key, () => keyValueStorage.setItem(key, JSON.stringify(notifications))).catch((error: unknown) => {
    console.error('Error saving cached notifications:', messageOf(error));
  });
}

onPersonLeaves((userId) => inOrder(keyOf(userId), () => keyValueStorage.removeItem(keyOf(userId))));
