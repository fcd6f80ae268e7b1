import {
  AndroidNotificationPriority,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { DEFAULT_NOTIFICATION_CHANNEL_ID, setupNotificationChannels } from './notificationChannel';

type Data = Record<string, unknown>;

export interface SystemNotification {
  /** The same one is shown once, also when two windows of a browser tell of it. */
  id: string;
  title: string;
  body: string;
  /** Where it comes from. */
  subtitle: string;
  /** Comes back with the tap. */
  data: Data;
}

export interface NotificationTap {
  /** The same tap may be told twice. */
  id: string;
  data: Data;
}

const LOUD = { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: true };
const SILENT = {
  shouldShowBanner: false,
  shouldShowList: false,
  shouldPlaySound: false,
  shouldSetBadge: false,
};

/** How what arrives is shown while the app is in front. `isToldAlready` is asked of what was pushed. */
export function presentNotifications(isToldAlready: (data: Data) => boolean): void {
  setNotificationHandler({
    handleNotification: async ({ request: { trigger, content } }) => {
      const isPushed = trigger !== null && 'type' in trigger && trigger.type === 'push';
      if (isPushed && isToldAlready(content.data ?? {})) return SILENT;
      return { ...LOUD, priority: AndroidNotificationPriority.MAX };
    },
  });
}

export async function showSystemNotification({
  id,
  title,
  body,
  subtitle,
  data,
}: SystemNotification): Promise<void> {
  await setupNotificationChannels();
  await scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      body,
      subtitle,
      data,
      sound: true,
      priority: AndroidNotificationPriority.MAX,
      color: '#FF9C46',
      autoDismiss: true,
    },
    trigger: { channelId: DEFAULT_NOTIFICATION_CHANNEL_ID },
  });
}

/** All that the app still shows among the system's. */
export const clearSystemNotifications = (): Promise<void> => dismissAllNotificationsAsync();

export function onNotificationTap(listener: (tap: NotificationTap) => void): () => void {
  const subscription = addNotificationResponseReceivedListener((response) => listener(toTap(response)));
  return () => subscription.remove();
}

/** The latest one, which may have started the app. */
export function getLastNotificationTap(): NotificationTap | null {
  const response = getLastNotificationResponse();
  return response && toTap(response);
}

export const forgetLastNotificationTap = (): void => clearLastNotificationResponse();

function toTap({ notification: { date, request } }: NotificationResponse): NotificationTap {
  // A newer push may take the place of an older one, and has its name then.
  return { id: `${request.identifier} ${date}`, data: request.content.data ?? {} };
}
