import type { Firestore } from 'firebase/firestore';
import { useEffect, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { getDocumentStore, useDocumentStore } from '#/core/documents/documentStore';
import { rememberPerson } from '#/core/session/personLeaves';
import type { AppNotification } from './records';
import { getUnreadNotificationIds, markNotificationsRead, watchNotifications } from './service';
import { getStoredNotifications, storeNotifications } from './storedNotifications';

interface Held {
  userId: string | null;
  notifications: AppNotification[];
}

const NOTHING: Held = { userId: null, notifications: [] };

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
    const show = (list: AppNotification[]) => setHeld({ userId, notifications: list });
    const showWhatIsKnown = () =>
      setHeld((known) => (known.userId === userId ? known : { ...NOTHING, userId }));

    getStoredNotifications(userId).then((stored) => {
      if (stored && isStoredWanted) show(stored);
    });
    const stop = watchNotifications(store, userId, limit, {
      onChange: (list) => {
        // Between the end of a session and that of this listener, the database may still speak up.
        if (!isStillHere()) return;
        isStoredWanted = false;
        show(list);
        storeNotifications(userId, list);
      },
      onOffline: showWhatIsKnown,
      onFailure: (error) => {
        console.error('Notifications listener error:', messageOf(error));
        showWhatIsKnown();
      },
    });
    return () => {
      isStoredWanted = false;
      stop();
    };
  }, [store, userId, limit]);

  const unread = notifications.filter(({ isRead }) => !isRead);

  const markFound = async (find: (current: Firestore, userId: string) => string[] | Promise<string[]>) => {
    const current = getDocumentStore();
    if (!current || !userId) return;
    try {
      await markNotificationsRead(current, await find(current, userId));
    } catch (error) {
      console.error('Error marking notifications as read:', messageOf(error));
    }
  };
  const markAsRead = (id: string) => markFound(() => [id]);
  /** The ones on show change at once; then any older ones follow. */
  const markAllAsRead = async () => {
    await markFound(() => unread.map(({ id }) => id));
    await markFound(getUnreadNotificationIds);
  };

  return {
    notifications,
    unreadCount: unread.length,
    loading: userId !== null && store !== null && !isLoaded,
    markAsRead,
    markAllAsRead,
  };
}
