import { AppState } from 'react-native';
import { type DevicePushToken, onDevicePushToken } from '#/platform/pushToken';
import { registerForPushNotificationsAsync, savePushTokenForUser } from '../registerDevice';

/**
 * Registers this device for the person: now, at each return to the app, and when the system gives it another token. One
 * registration at a time; of the device's tokens that come meanwhile, the newest waits. The answer ends it.
 */
export function keepRegistered(userId: string): () => void {
  let isLive = true;
  let isRunning = false;
  let waiting: DevicePushToken | undefined;
  let wasInBackground = AppState.currentState === 'background';

  const register = async (deviceToken?: DevicePushToken): Promise<void> => {
    if (isRunning) {
      waiting = deviceToken ?? waiting;
      return;
    }
    isRunning = true;
    const token = await registerForPushNotificationsAsync(deviceToken);
    if (isLive && token) await savePushTokenForUser(userId, token);
    isRunning = false;
    const next = waiting;
    waiting = undefined;
    if (isLive && next) await register(next);
  };

  const stopTokens = onDevicePushToken((token) => void register(token));
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'background') wasInBackground = true;
    if (state !== 'active' || !wasInBackground) return;
    wasInBackground = false;
    void register();
  });
  void register();

  return () => {
    isLive = false;
    stopTokens();
    returns.remove();
  };
}
