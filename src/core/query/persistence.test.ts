/*
 * Checks what of the query cache survives a restart, for whom, and when it is written. A restart
 * is played by persisting one client and restoring into a new one, with AsyncStorage in between.
 * Tests that need a race hold back the answer of a storage call, change who is signed in, and then
 * let it go. Storage and session are shared by the tests, so they are set anew before each, along
 * with the client.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { QueryClient } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { clearSavedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import {
  dropRestoredAnswers,
  persistQueryCache,
  restoreQueryCache,
  setupQueryPersistence,
} from './persistence';

/**
 * Tests also read and write the record directly, so this has to be the key under which the cache
 * is stored.
 */
const KEY = 'tolvenrik.query-cache';
const PROFILE = ['profile', 'p', 'anna'];

const stored = () => AsyncStorage.getItem(KEY);
/**
 * Without an end to `gcTime`, entries that no screen uses stay in the cache, also while fake time
 * runs on.
 */
const makeClient = () => new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });

/** Holds back the answer to the next call of a storage operation until it is let go. */
function holdBack(operation: 'getItem' | 'setItem'): () => void {
  let letGo = () => {};
  const isLetGo = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  const mock = jest.mocked(AsyncStorage[operation]) as jest.Mock;
  const original = mock.getMockImplementation();
  // The operation itself runs at once and just its answer waits: a held write is already in the
  // storage, and a held read has already taken its text. It applies to one call; later ones answer
  // as usual.
  mock.mockImplementationOnce(async (...given) => {
    const result = await original?.(...given);
    await isLetGo;
    return result;
  });
  return letGo;
}

let client: QueryClient;
beforeEach(async () => {
  client = makeClient();
  signIn();
  await AsyncStorage.clear();
});

test('feed and profile answers come back after a restart, and are asked for anew when a screen uses them', async () => {
  client.setQueryData(PROFILE, { id: 'p', username: 'anna' });
  client.setQueryData(['songs'], []);
  // A query that failed without ever having data; `prefetchQuery` swallows the error.
  await client.prefetchQuery({ queryKey: ['feed', 'broken'], queryFn: () => Promise.reject(), retry: false });
  const pages = [1, 2, 3, 4, 5];
  client.setQueryData(['feed', 'cursor'], { pages, pageParams: [null, 'a', 'b', 'c', 'd'] });
  persistQueryCache(client);

  const next = makeClient();
  await restoreQueryCache(next);
  expect(next.getQueryData(PROFILE)).toEqual({ id: 'p', username: 'anna' });
  expect(next.getQueryState(PROFILE)?.isInvalidated).toBe(true);
  // Five pages come back as the first three, and their parameters are cut alike: the two lists
  // have to match page by page.
  expect(next.getQueryData(['feed', 'cursor'])).toEqual({ pages: [1, 2, 3], pageParams: [null, 'a', 'b'] });
  // The profile and the feed with data. The songs and the broken feed have not come back.
  expect(next.getQueryCache().getAll()).toHaveLength(2);
});

test('what could not be renewed is stored as it was, start after start', async () => {
  client.setQueryData(PROFILE, 'of anna');
  // The second round begins with restored data instead of data that was set, so it shows that a
  // failed renewal may repeat.
  for (const _ of [1, 2]) {
    const queryFn = () => Promise.reject(new Error('No connection'));
    // The failure puts the query into the error state but leaves its old data, and that data is
    // what has to be stored.
    await client.prefetchQuery({ queryKey: PROFILE, queryFn, retry: false });
    persistQueryCache(client);
    client = makeClient();
    await restoreQueryCache(client);
    expect(client.getQueryState(PROFILE)).toMatchObject({ data: 'of anna', status: 'success', error: null });
  }
});

test('pictures that ship with the app are stored by name', async () => {
  // Shipped pictures stand beside a plain address and a number, both directly and within a list:
  // the former are swapped for names, the latter must come back untouched.
  const post = { avatar: SHIPPED_PICTURES.artist1, images: [{ uri: 'a' }, SHIPPED_PICTURES.event], likes: 1 };
  client.setQueryData(['feed'], post);
  persistQueryCache(client);
  await settled();
  expect(await stored()).toContain('"avatar":{"shippedPicture":"artist1"}');

  const next = makeClient();
  await restoreQueryCache(next);
  expect(next.getQueryData(['feed'])).toEqual(post);
});

test('answers of another version are ignored, and what can’t be drawn is asked for anew', async () => {
  client.setQueryData(PROFILE, 'of this version');
  persistQueryCache(client);
  await settled();
  const text = await stored();

  const next = makeClient();
  // Nothing but the version differs, so that alone must be why the record is ignored.
  await AsyncStorage.setItem(KEY, JSON.stringify({ ...JSON.parse(text ?? ''), version: '0.9.0' }));
  await restoreQueryCache(next);
  expect(next.getQueryData(PROFILE)).toBeUndefined();

  await AsyncStorage.setItem(KEY, text ?? '');
  await restoreQueryCache(next);
  expect(next.getQueryData(PROFILE)).toBe('of this version');
  // The first call drops what was restored and says so; the second finds nothing more to drop.
  expect([dropRestoredAnswers(next), dropRestoredAnswers(next)]).toEqual([true, false]);
  expect(next.getQueryData(PROFILE)).toBeUndefined();
  await settled();
  // The record goes too, otherwise the next start would bring the same answers back.
  expect(await stored()).toBeNull();
});

test('nobody gets the answers of somebody else', async () => {
  client.setQueryData(PROFILE, 'of anna');
  persistQueryCache(client);
  await settled();
  // Kept so that it can be put back after the change of person has removed it.
  const ofAnna = await stored();

  signIn({ id: 'bo' });
  await settled();
  expect(await stored()).toBeNull();

  // As if the removal had failed.
  await AsyncStorage.setItem(KEY, ofAnna ?? '');
  await restoreQueryCache(client);
  // The old client was filled by hand, so a new one shows what the restore brings.
  const next = makeClient();
  await restoreQueryCache(next);
  expect(next.getQueryCache().getAll()).toEqual([]);
});

test('a write still running when a person leaves leaves nothing behind, nor does it harm the next one', async () => {
  client.setQueryData(PROFILE, 'of anna');
  let letGo = holdBack('setItem');
  persistQueryCache(client);
  // Not awaited yet: the write is still held, and leaving may have to wait for it.
  const hasLeft = clearSavedSession();
  await settled();
  letGo();
  await hasLeft;
  expect(await stored()).toBeNull();

  signIn();
  letGo = holdBack('setItem');
  persistQueryCache(client);
  // The first person's write is still unanswered when the next one signs in and stores something.
  // Once it is let go, the newer record has to be the one that stands.
  signIn({ id: 'bo' });
  client.setQueryData(PROFILE, 'of bo');
  persistQueryCache(client);
  await settled();
  letGo();
  await waitFor(async () => expect(await stored()).toContain('of bo'));
});

test('a restore still running when a person leaves brings nothing back, even if they return at once', async () => {
  client.setQueryData(PROFILE, 'of anna');
  persistQueryCache(client);
  await settled();

  const next = makeClient();
  // The text of the first person is read at once, but the restore gets it after the changes below.
  const letGo = holdBack('getItem');
  const restore = restoreQueryCache(next);
  await settled();
  signIn({ id: 'bo' });
  // The same person is signed in again at the end, so comparing names at that point would notice
  // nothing. The restore has to know that somebody left in between.
  signIn();
  letGo();
  await restore;
  expect(next.getQueryCache().getAll()).toEqual([]);
});

test('an answer that came before the start of the storing is stored too', async () => {
  jest.useFakeTimers();
  client.setQueryData(PROFILE, 'early');
  // The data is in the cache before the storing starts and no change follows, so the start itself
  // has to bring about the write.
  const stop = setupQueryPersistence(client);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await stored()).toContain('early');
  stop();
});

test('an unreadable record is passed over', async () => {
  const warned = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await AsyncStorage.setItem(KEY, 'no JSON');
  await restoreQueryCache(client);
  expect(client.getQueryCache().getAll()).toEqual([]);
  // The restore resolves in spite of the broken text, and a single warning tells of it.
  expect(warned).toHaveBeenCalledTimes(1);
  warned.mockRestore();
});

test('one write follows a burst of changes by a second; leaving the foreground does not wait', async () => {
  jest.useFakeTimers();
  let changeAppState: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: () => {} };
  });
  const writes = jest.mocked(AsyncStorage.setItem);
  // The mock is shared, so writes of earlier tests would be counted here.
  writes.mockClear();
  const stop = setupQueryPersistence(client);

  // Each pause is shorter than a second and each change starts the wait again: 1,899 ms pass
  // without a write, and the one millisecond after them completes the second since the last
  // change.
  for (const wait of [500, 400, 999]) {
    client.setQueryData(PROFILE, wait);
    await jest.advanceTimersByTimeAsync(wait);
  }
  expect(writes).toHaveBeenCalledTimes(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(writes).toHaveBeenCalledTimes(1);

  // Songs aren't stored, so their change must not cause a write either.
  client.setQueryData(['songs'], []);
  await jest.advanceTimersByTimeAsync(2000);
  expect(writes).toHaveBeenCalledTimes(1);

  client.setQueryData(PROFILE, 'last');
  changeAppState('background');
  // The waiting write is done on leaving the foreground. Two more seconds show that its timer
  // doesn't write a second time.
  await jest.advanceTimersByTimeAsync(2000);
  expect(writes).toHaveBeenCalledTimes(2);

  // Stopping drops the write that this change has put on the clock: the count stays at 2.
  client.setQueryData(PROFILE, 'after the end');
  stop();
  await jest.advanceTimersByTimeAsync(2000);
  expect(writes).toHaveBeenCalledTimes(2);
  jest.restoreAllMocks();
});
