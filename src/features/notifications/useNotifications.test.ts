/*
 * Runs the hook on real stored lists while the service is mocked: `watcher` lets a test speak for
 * the database. The tests follow a list from storage to its live successor, a change of person,
 * the signed-out state and marking all as read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { clearSavedSession } from '#/core/session/sessionStore';
import { signIn } from '#/core/testing/session';
import type { AppNotification } from './records';
import { markNotificationsRead, watchNotifications } from './service';
import { useNotifications } from './useNotifications';

// The same object has to come from both: the effect gives up when its store isn't the current one,
// and starts again when the store changes.
jest.mock('#/core/documents/documentStore', () => {
  const store = {};
  return { useDocumentStore: () => store, getDocumentStore: () => store };
});
jest.mock('./service', () => ({
  watchNotifications: jest.fn(),
  markNotificationsRead: jest.fn(),
  getUnreadNotificationIds: jest.fn().mockResolvedValue(['older']),
}));

const KEY = 'notifications_cache_anna';
const note = (id: string, isRead?: boolean) => ({ id, isRead }) as AppNotification;
const stop = jest.fn();
let watcher: Parameters<typeof watchNotifications>[3];

beforeEach(async () => {
  // This clears the calls but not the implementations, so getUnreadNotificationIds still answers
  // with 'older'.
  jest.clearAllMocks();
  jest.mocked(watchNotifications).mockImplementation((_store, _userId, _count, given) => {
    watcher = given;
    return stop;
  });
  await AsyncStorage.clear();
});

test('the stored list shows until the live one is there, and never in its place', async () => {
  await AsyncStorage.setItem(KEY, JSON.stringify([{ ...note('stored'), contentType: 'MUSIC' }]));
  const { result } = await renderHook(() => useNotifications('anna'));
  // The stored one has no `isRead`, which counts as unread.
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, unreadCount: 1 }));

  // Offline the database knows of nothing, which doesn't mean that there is nothing.
  await act(async () => watcher.onOffline());
  // The list is still the stored one, with 'MUSIC' turned into 'song' when it was read.
  expect(result.current.notifications).toMatchObject([{ id: 'stored', contentType: 'song' }]);

  await act(async () => watcher.onChange([note('new'), note('old', true), note('older', false)]));
  // Unread are 'new', which has no `isRead`, and 'older', where it is false.
  expect(result.current).toMatchObject({ loading: false, unreadCount: 2 });
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toContain('"new"'));
});

test('nothing of one person shows for the next, nor stays in storage', async () => {
  signIn();
  const seen: string[][] = [];
  const { rerender } = await renderHook(
    ({ userId }: { userId: string | null }) => {
      const { notifications } = useNotifications(userId);
      // Each render is noted, because a list that shows for one render only would be gone from the
      // last result.
      seen.push(notifications.map(({ id }) => id));
    },
    { initialProps: { userId: 'anna' as string | null } },
  );
  await act(async () => watcher.onChange([note('of anna')]));
  expect(seen.at(-1)).toEqual(['of anna']);

  // Kept from before the change, since the next listener replaces `watcher`.
  const lateNews = watcher.onChange;
  seen.length = 0;
  await rerender({ userId: 'bo' });
  expect(seen.flat()).toEqual([]);
  expect(stop).toHaveBeenCalled();
  await act(() => clearSavedSession());
  // The former listener speaks up after the session has ended, and must not write the list back
  // under the old key.
  await act(async () => lateNews([note('late')]));
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});

test('signed out there is nothing to wait for', async () => {
  const { result } = await renderHook(() => useNotifications(null));
  expect(result.current).toMatchObject({ notifications: [], unreadCount: 0, loading: false });
  await result.current.markAllAsRead();
  expect(markNotificationsRead).not.toHaveBeenCalled();
});

test('marking all also reaches those beyond the list, even if one on it is gone', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { result } = await renderHook(() => useNotifications('anna'));
  await act(async () => watcher.onChange([note('new'), note('old', true)]));

  // The error has no 'permission-denied' code, so markFound still gives true and the second round
  // goes ahead.
  jest.mocked(markNotificationsRead).mockRejectedValueOnce(new Error('not-found'));
  await result.current.markAllAsRead();
  // 'old' is read already and isn't sent; 'older' isn't on the list and comes from the query.
  expect(jest.mocked(markNotificationsRead).mock.calls.map(([, ids]) => ids)).toEqual([['new'], ['older']]);
  expect(logged).toHaveBeenCalledWith('Error marking notifications as read:', 'not-found');
  logged.mockRestore();
});
