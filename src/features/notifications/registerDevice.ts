import { graphqlRequest } from '#/core/api/graphql';
import { getSavedSession } from '#/core/session/sessionStore';
import { onSignOut } from '#/core/session/signingOut';
import { getNotificationPermission } from '#/platform/notificationPermission';
import { type DevicePushToken, getPushToken } from '#/platform/pushToken';
import { SAVE_PUSH_TOKEN_MUTATION } from './documents';
import { dropFormerToken } from './push/formerToken';
import { safePushErrorCode } from './push/pushErrorCode';

const PLATFORM = 'android';

/** The token under which the push service knows this device, once it's known. */
let ownToken: string | null = null;

export const hasPushToken = (): boolean => ownToken !== null;

/** Called when somebody has allowed notifications: from now on this device gets them. It never fails. */
export async function registerDevice(): Promise<void> {
  const userId = getSavedSession()?.user.id;
  const token = userId && (await registerForPushNotificationsAsync());
  if (token) await savePushTokenForUser(userId, token);
}

/** The device's token, or null: nobody has allowed notifications, or this build has none. Nobody is asked. */
export async function registerForPushNotificationsAsync(
  devicePushToken?: DevicePushToken,
): Promise<string | null> {
  try {
    if ((await getNotificationPermission()).status !== 'granted') return null;
    await dropFormerToken();
    ownToken = await getPushToken(devicePushToken);
    return ownToken;
  } catch (error) {
    console.warn('Failed to register for push notifications', { code: safePushErrorCode(error) });
    return null;
  }
}

/** The back end takes the user from the session. If another one is here by now, the next registration is theirs. */
export async function savePushTokenForUser(userId: string, token: string): Promise<void> {
  if (userId !== getSavedSession()?.user.id || !token) return;
  await sendToken({ token, remove: false });
}

// The next person on the phone must not get this one's. Sent while the session is still there; nobody waits for it.
onSignOut(() => {
  if (ownToken) void sendToken({ token: ownToken, remove: true });
  ownToken = null;
});

async function sendToken(change: { token: string; remove: boolean }): Promise<void> {
  try {
    await graphqlRequest(SAVE_PUSH_TOKEN_MUTATION, { ...change, platform: PLATFORM });
  } catch (error) {
    const code = safePushErrorCode(error);
    // Whoever signs out doesn't wait for the answer.
    if (!change.remove || code !== 'CANCELED') console.warn('Failed to save push token for user', { code });
  }
}
