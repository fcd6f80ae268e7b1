import {
  AndroidImportance,
  AndroidNotificationVisibility,
  setNotificationChannelAsync,
} from 'expo-notifications';

export const DEFAULT_NOTIFICATION_CHANNEL_ID = 'tolvenrik_alerts_v2';

/** Makes the channel of all the app's notifications, or gives it these settings again. */
export async function setupNotificationChannels(): Promise<void> {
  await setNotificationChannelAsync(DEFAULT_NOTIFICATION_CHANNEL_ID, {
    name: 'Tolvenrik Alerts',
    importance: AndroidImportance.MAX,
    vibrationPattern: [0, 250, 250, 250],
    lightColor: '#FF9C46',
    showBadge: true,
    lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
    bypassDnd: false,
  });
}
