import { DEVICE_PLAIN_KEYS } from '#/core/constants/storageKeys';
import { onReconnect } from '#/core/network/networkState';
import { onSignOut } from '#/core/session/signingOut';
import { plainStorage } from '#/core/storage/plainStorage';
import { dropPushToken } from '#/platform/pushToken';
import { safePushErrorCode } from './pushErrorCode';

const KEY = DEVICE_PLAIN_KEYS.FORMER_PUSH_TOKEN;

/** Whoever signs out without a connection can't tell the back end: the system has to drop the device's token, too. */
onSignOut(() => {
  plainStorage.setItem(KEY, 'true').catch(tell);
});

let dropping: Promise<void> | null = null;

/** Rejects without a connection: the token of whoever has signed out is still good. One call at a time. */
export function dropFormerToken(): Promise<void> {
  dropping ??= drop().finally(() => {
    dropping = null;
  });
  return dropping;
}

async function drop(): Promise<void> {
  if ((await plainStorage.getItem(KEY)) === null) return;
  await dropPushToken();
  await plainStorage.removeItem(KEY);
}

/** While nobody is signed in. The answer ends it. */
export function keepUnregistered(): () => void {
  const tryIt = () => void dropFormerToken().catch(tell);
  tryIt();
  return onReconnect(tryIt);
}

function tell(error: unknown): void {
  console.warn('The push token of whoever has signed out is still there', { code: safePushErrorCode(error) });
}
