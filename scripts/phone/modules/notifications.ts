/*
 * Stands in for the native side of expo-notifications. A push that comes while the app is in the
 * background goes straight into the handset's list; otherwise it is offered to the app as events
 * and waits in `#undecided` until `handleNotificationAsync` answers with its id. A press is kept
 * in `#lastTap`, so the app can ask for it even if it wasn't listening when the press came.
 * `answers` groups the methods by the name of their native module, and all of them work on the
 * same handset.
 */
import type { AppValue } from '../engine';
import type { Answers } from '../exposed';
import type { Notification } from '../handset';
import type { RunningApp } from '../runningApp';
import type { Intent } from '../task';

const EMITTER = 'ExpoNotificationsEmitter';
const HANDLER = 'ExpoNotificationsHandlerModule';

/** Pushes and the system's list of notifications, as the many modules of expo-notifications. */
export class Notifications {
  /** Pushes whose place in the list the app has yet to decide. */
  readonly #undecided = new Map<string, Notification>();
  /** The press that opened the app, or the last one since. */
  #lastTap: object | null;

  constructor(
    private readonly app: RunningApp,
    intents: Intent[],
  ) {
    // Of those that come before the app listens, the package keeps the first one only (NotificationManager.kt).
    const tapped = intents.find((intent) => intent.tapped)?.tapped;
    this.#lastTap = tapped ? this.#describeTap(tapped) : null;
  }

  /** The app decides whether the system lists a push, but only while it is in front. */
  receive(push: Notification): void {
    if (this.app.state === 'background') {
      this.app.handset.notifications.push(push);
      return;
    }
    const notification = this.#describe(push);
    // Kept before the events go out, because the app's answer brings back the id alone and the
    // push is looked up by it.
    this.#undecided.set(push.id, push);
    this.app.emitFrom(EMITTER, 'onDidReceiveNotification', notification);
    this.app.emitFrom(HANDLER, 'onHandleNotification', { id: push.id, notification });
  }

  /** A press in the list while the app runs. */
  tap(notification: Notification): void {
    // Stored before the event, so a listener that asks for the last response gets this press and
    // not the one before.
    this.#lastTap = this.#describeTap(notification);
    this.app.emitFrom(EMITTER, 'onDidReceiveNotificationResponse', this.#lastTap);
  }

  get answers(): Record<string, Answers> {
    const { handset } = this.app;
    return {
      [EMITTER]: {
        getLastNotificationResponse: () => this.#lastTap,
        clearLastNotificationResponse: () => {
          this.#lastTap = null;
        },
      },
      [HANDLER]: {
        handleNotificationAsync: async (id: string, { shouldShowList }: { shouldShowList: boolean }) => {
          const push = this.#undecided.get(id);
          // An id that isn't known is passed over, and a push the app doesn't want listed leaves
          // the list as it is.
          if (push && shouldShowList) handset.notifications.push(push);
        },
      },
      ExpoNotificationChannelManager: {
        setNotificationChannelAsync: async (_id: string, channel: AppValue) => channel,
      },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: async () => handset.permissions.notifications,
        requestPermissionsAsync: () => this.app.ask('notifications'),
      },
      ExpoNotificationPresenter: {
        // Empties the array in place, so whoever holds the handset's list sees it empty too;
        // `void` keeps the removed items from the app.
        dismissAllNotificationsAsync: async () => void handset.notifications.splice(0),
      },
      ExpoNotificationScheduler: {
        scheduleNotificationAsync: async (id: string, { title, body: message, data }: AppValue) => {
          // Listed at once: a trigger, if the app gives one, isn't looked at.
          handset.notifications.push({ id, title, message, data });
          return id;
        },
      },
      ExpoPushTokenManager: {
        getDevicePushTokenAsync: async () => {
          if (!handset.pushToken) throw new Error('Unable to get Firebase Messaging instance.');
          return handset.pushToken;
        },
        unregisterForNotificationsAsync: async () => {
          if (!handset.pushToken) throw new Error('Unable to get Firebase Messaging instance.');
          if (!handset.isOnline)
            throw new Error('Unregistering for notifications failed: SERVICE_NOT_AVAILABLE');
          // Giving up the token leaves a different one for the next request: 'abc' becomes 'abc,
          // renewed'. Without a token or a connection it throws before this and the token stays.
          handset.pushToken = `${handset.pushToken}, renewed`;
        },
      },
      NotificationsServerRegistrationModule: {
        getInstallationIdAsync: async () => 'installation',
        getRegistrationInfoAsync: async () => null,
        setRegistrationInfoAsync: async () => {},
      },
    };
  }

  /**
   * The data travels as JSON text, so a push without data gives '{}'. Missing texts become empty
   * and a missing time 0.
   */
  #describe({ id, title = '', message = '', data = {}, sentAt = 0 }: Notification): object {
    return {
      date: sentAt,
      request: {
        identifier: id,
        trigger: { type: 'push', channelId: 'tolvenrik_alerts_v2' },
        content: { title, body: message, dataString: JSON.stringify(data) },
      },
    };
  }

  #describeTap(notification: Notification): object {
    return {
      actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
      notification: this.#describe(notification),
    };
  }
}
