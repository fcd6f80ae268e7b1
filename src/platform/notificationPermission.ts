import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { setupNotificationChannels } from './notificationChannel';

export interface NotificationPermission {
  status: 'granted' | 'denied' | 'undetermined';
  /** Whether a request still shows something. */
  canAskAgain: boolean;
}

export const getNotificationPermission = (): Promise<NotificationPermission> => getPermissionsAsync();

export async function requestNotificationPermission(): Promise<NotificationPermission> {
  // Without a channel, Android 13 and later don't ask the person anything.
  await setupNotificationChannels();
  return requestPermissionsAsync();
}
