import type { Firestore, FirestoreError } from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { getDocumentStore, useDocumentStore } from '#/core/documents/documentStore';
import { keepListening } from '#/core/documents/keepListening';
import { rememberPerson } from '#/core/session/personLeaves';
import type { AppNotification } from './records';
import { getUnreadNotificationIds, markNotificationsRead, watchNotifications } from './service';
import { getStoredNotifications, storeNotifications } from './storedNotifications';

interface Held {
  userId: string | null;
  notifications: AppNotification[];
  /** The database has answered: this isn't the stored list any more. */
  isLive: boolean;
}

const NOTHING: Held = { userId: null, notifications: [], isLive: false };

/** A person's newest notifications, live, and how many of them are unread. */
export function useNotifications(userId: string | null, { limit = 50 } = {}) {
  const store = useDocumentStore(userId !== null);
  const [held, setHeld] = useState(NOTHING);
  // What belongs to somebody else isn't shown, not even until the next answer.
  const isLoaded = held.userId === userId;
  const notifications = isLoaded ? held.notifications : NOTHING.notifications;

  useEffect(() => {
    // An effect that ran just before, such as a request with an expired token, may have ended the session.
    if (!store || store !== getDocumentStore() || !userId) return;
    const isStillHere = rememberPerson();
    let isStoredWanted = true;
    const show = (notifications: AppNotification[], isLive: boolean) =>
      setHeld({ userId, notifications, isLive });
    const showWhatIsKnown = () =>
      setHeld((known) => (known.userId === userId ? known : { ...NOTHING, userId }));

    getStoredNotifications(userId).then((stored) => {
      if (stored && isStoredWanted) show(stored, false);
    });
    const stop = keepListening((onFailure) =>
      watchNotifications(store, userId, limit, {
        onChange: (list) => {
          // Between the end of a session and that of this listener, the database may still speak up.
          if (!isStillHere()) return;
          isStoredWanted = false;
          show(list, true);
          storeNotifications(userId, list);
        },
        onOffline: showWhatIsKnown,
        onFailure: (error) => {
          console.error('Notifications listener error:', messageOf(error));
          showWhatIsKnown();
          onFailure();
        },
      }),
    );
    return () => {
      isStoredWanted = false;
      stop();
    };
  }, [store, userId, limit]);

  const unread = notifications.filter(({ isRead }) => !isRead);

  /** False when the database won't have it; what was marked here is unread again then. */
  const markFound = async (find: (current: Firestore, userId: string) => string[] | Promise<string[]>) => {
    const current = getDocumentStore();
    if (!current || !userId) return false;
    try {
      await markNotificationsRead(current, await find(current, userId));
    } catch (error) {
      console.error('Error marking notifications as read:', messageOf(error));
      return (error as Partial<FirestoreError>).code !== 'permission-denied';
    }
    return true;
  };
  const markAsRead = (id: string) => markFound(() => [id]);
  /** The ones on show change at once; then any older ones follow. One that is gone doesn't keep the others unread. */
  const markAllAsRead = async () => {
    if (await markFound(() => unread.map(({ id }) => id))) await markFound(getUnreadNotificationIds);
  };

  return {
    notifications,
    isLive: isLoaded && held.isLive,
    unreadCount: unread.length,
    loading: userId !== null && store !== null && !isLoaded,
    markAsRead,
    markAllAsRead,
  };
}
