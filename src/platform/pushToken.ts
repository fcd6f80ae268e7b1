import { requireNativeModule } from 'expo';
import Constants from 'expo-constants';
import {
  addPushTokenListener,
  type DevicePushToken,
  getExpoPushTokenAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';

import { setupNotificationChannels } from './notificationChannel';

export type { DevicePushToken };

/** Whether a device with a token is told of things while the app is away. */
export const BRINGS_PUSHES = true;

/** The one that was asked for last: the system then reports it as a new one, too. */
let knownToken: string | null = null;

/** This device's, for the back end. Rejects in a build without the settings of the push service. */
export async function getPushToken(changed?: DevicePushToken): Promise<string> {
  // Pushes name their channel: without it, the system shows them as it likes.
  await setupNotificationChannels();
  const projectId: string | undefined = Constants.expoConfig?.extra?.eas?.projectId;
  const devicePushToken = changed ?? (await askForDeviceToken());
  return (await getExpoPushTokenAsync({ projectId, devicePushToken })).data;
}

/** Straight from the native module: the package's own function repeats its first failure until the app is ended. */
async function askForDeviceToken(): Promise<DevicePushToken> {
  const module = requireNativeModule<{ getDevicePushTokenAsync: () => Promise<string> }>(
    'ExpoPushTokenManager',
  );
  knownToken = await module.getDevicePushTokenAsync();
  return { type: 'android', data: knownToken };
}

/** What is still sent to this device arrives nowhere, until the next `getPushToken`. Rejects without a connection. */
export const dropPushToken = (): Promise<void> => unregisterForNotificationsAsync();

/** The system may give the device another one at any time. */
export function onDevicePushToken(listener: (token: DevicePushToken) => void): () => void {
  const subscription = addPushTokenListener((token) => {
    if (token.data === knownToken) return;
    knownToken = token.data;
    listener(token);
  });
  return () => subscription.remove();
}
