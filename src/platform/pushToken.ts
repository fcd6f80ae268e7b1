import Constants from 'expo-constants';
import { addPushTokenListener, type DevicePushToken, getExpoPushTokenAsync } from 'expo-notifications';

export type { DevicePushToken };

/** Whether a device with a token is told of things while the app is away. */
export const BRINGS_PUSHES = true;

/** This device's, for the back end. Rejects in a build without the settings of the push service. */
export async function getPushToken(devicePushToken?: DevicePushToken): Promise<string> {
  const projectId: string | undefined = Constants.expoConfig?.extra?.eas?.projectId;
  return (await getExpoPushTokenAsync({ projectId, devicePushToken })).data;
}

/** The system may give the device another one at any time. */
export function onDevicePushToken(listener: (token: DevicePushToken) => void): () => void {
  const subscription = addPushTokenListener(listener);
  return () => subscription.remove();
}
