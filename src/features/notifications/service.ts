import {
  collection,
  doc,
  type Firestore,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  serverTimestamp,
  where,
  writeBatch,
} from 'firebase/firestore';
import { toNotification } from './mappers';
import type { AppNotification } from './records';

const COLLECTION = 'notifications';

const activeOf = (store: Firestore, userId: string) =>
  query(collection(store, COLLECTION), where('userId', '==', userId), where('isActive', '==', true));

interface Watcher {
  onChange: (notifications: AppNotification[]) => void;
  /** There is no connection, and nothing is known yet. */
  onOffline: () => void;
  onFailure: (error: Error) => void;
}

/** The newest ones first, live. Also shows at once what this phone changes in them. */
export function watchNotifications(store: Firestore, userId: string, count: number, watcher: Watcher) {
  const newest = query(activeOf(store, userId), orderBy('createdAt', 'desc'), limit(count));
  return onSnapshot(
    newest,
    ({ docs, empty, metadata }) => {
      if (empty && metadata.fromCache) watcher.onOffline();
      else watcher.onChange(docs.map(toNotification));
    },
    watcher.onFailure,
  );
}

export async function getUnreadNotificationIds(store: Firestore, userId: string): Promise<string[]> {
  const unread = await getDocs(query(activeOf(store, userId), where('isRead', '==', false)));
  return unread.docs.map(({ id }) => id);
}

/** The database takes no more in one step. */
const LARGEST_BATCH = 500;

export async function markNotificationsRead(store: Firestore, ids: string[]): Promise<void> {
  for (let start = 0; start < ids.length; start += LARGEST_BATCH) {
    const batch = writeBatch(store);
    for (const id of ids.slice(start, start + LARGEST_BATCH)) {
      batch.update(doc(store, COLLECTION, id), { isRead: true, updatedAt: serverTimestamp() });
    }
    // One after the other: the client puts what waits into one request, which could get too large.
    await batch.commit();
  }
}
