import { messageOf } from '#/core/api/messageOf';
import { DEVICE_PLAIN_KEYS } from '#/core/constants/storageKeys';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { plainStorage } from '#/core/storage/plainStorage';

const KEY = DEVICE_PLAIN_KEYS.FOLLOWED_TAPS;
const MOST_KEPT = 50;

/** The presses on notifications that have led somewhere, the latest last. */
let followed: string[] = [];

export const isFollowed = (id: string): boolean => followed.includes(id);

/**
 * Those of earlier runs. An app that the system has ended is started again as it was started first, which may have been
 * by a press, long ago: that one would count as new.
 */
export const recallFollowed = initializeOnce(async () => {
  const stored: unknown = JSON.parse((await plainStorage.getItem(KEY)) ?? '[]');
  if (Array.isArray(stored)) followed = [...stored.map(String), ...followed];
}, 'The former presses on notifications are unknown');

export function rememberFollowed(id: string): void {
  followed = [...followed, id].slice(-MOST_KEPT);
  plainStorage.setItem(KEY, JSON.stringify(followed)).catch((error: unknown) => {
    console.warn('The press on a notification was not remembered', messageOf(error));
  });
}
