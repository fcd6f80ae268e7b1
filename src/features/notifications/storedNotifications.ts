import { messageOf } from '#/core/api/messageOf';
import { PERSONS_PLAIN_KEYS } from '#/core/constants/storageKeys';
import { plainStorage } from '#/core/storage/plainStorage';
import { type AppNotification, toKind } from './records';

// The last list, for the time until the database has answered.

const keyOf = PERSONS_PLAIN_KEYS.NOTIFICATIONS;

export async function getStoredNotifications(userId: string): Promise<AppNotification[] | null> {
  try {
    const stored: unknown = JSON.parse((await plainStorage.getItem(keyOf(userId))) ?? 'null');
    if (!Array.isArray(stored)) return null;
    // This version may have another name for a kind than the one that stored it.
    return stored.map((one: AppNotification) => ({
      ...one,
      type: toKind(one.type),
      contentType: toKind(one.contentType),
    }));
  } catch (error) {
    console.error('Error loading cached notifications:', messageOf(error));
    return null;
  }
}

export function storeNotifications(userId: string, notifications: AppNotification[]): void {
  plainStorage.setItem(keyOf(userId), JSON.stringify(notifications)).catch((error: unknown) => {
    console.error('Error saving cached notifications:', messageOf(error));
  });
}
