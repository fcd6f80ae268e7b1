/*
 * Drives a persisted store against mocked secure storage, comparing what the store holds in memory
 * with the text left under one key. Each test seeds or empties the entry, makes a fresh store, and
 * then hydrates, changes or clears it. Writes aren't awaited by the setters, so the tests call
 * `settled` before they look at the entry.
 */
import * as SecureStore from 'expo-secure-store';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { settled } from '#/core/testing/session';
import { createPersistedStore } from './persistedStore';

const KEY = SECURE_STORE_KEYS.VIDEO_SETTINGS;
const SAVED = '{"state":{"sound":"loud","color":"red"},"version":0}';

function makeStore() {
  return createPersistedStore({
    key: KEY,
    name: 'Settings',
    initial: { sound: 'normal', color: 'none' },
    actions: (set) => ({ setSound: (sound: string) => set({ sound }) }),
  });
}

const stored = () => SecureStore.getItemAsync(KEY);
let logged: jest.SpyInstance;

beforeEach(async () => {
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  await SecureStore.deleteItemAsync(KEY);
  // Forgets the recorded calls but keeps the mock's implementation, so entries are still really
  // stored.
  jest.mocked(SecureStore.setItemAsync).mockClear();
});
afterEach(() => logged.mockRestore());

test('restores what was saved, without writing it again', async () => {
  await SecureStore.setItemAsync(KEY, SAVED);
  // The seeding above is a call too; without this the last expectation would count it.
  jest.mocked(SecureStore.setItemAsync).mockClear();
  const { useStore, hydrate } = makeStore();

  await hydrate();

  expect(useStore.getState()).toMatchObject({ sound: 'loud', color: 'red', hasHydrated: true });
  await settled();
  expect(SecureStore.setItemAsync).not.toHaveBeenCalled();
});

// A missing `sound` is filled in from `initial`; the number 3 is replaced because its type differs
// from that of 'normal'. `color` passes both steps untouched.
test.each([
  ['lacks', '{"color":"red"}'],
  ['holds in another form', '{"sound":3,"color":"red"}'],
])('what a record of another version %s begins anew, and the rest stays', async (_, state) => {
  await SecureStore.setItemAsync(KEY, `{"state":${state},"version":0}`);
  const { useStore, hydrate } = makeStore();
  await hydrate();
  expect(useStore.getState()).toMatchObject({ sound: 'normal', color: 'red' });
});

// The store's known text is still that of the initial state, so setting `readFailed` and
// `hasHydrated` writes nothing. 'quiet' makes the text differ, and only then is the saved record
// replaced.
test('a failed read leaves the saved record alone until something changes', async () => {
  await SecureStore.setItemAsync(KEY, SAVED);
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('locked'));
  const { useStore, hydrate } = makeStore();

  await hydrate();
  await settled();

  expect(useStore.getState()).toMatchObject({ sound: 'normal', hasHydrated: true, readFailed: true });
  expect(logged).toHaveBeenCalledWith('Settings hydration failed', 'locked');
  expect(await stored()).toBe(SAVED);

  useStore.getState().setSound('quiet');
  await settled();
  expect(await stored()).toContain('quiet');
});

// In turn: a parse error, a state with no known field, version 1 instead of 0, and valid JSON that
// is no object. Each one throws while parsing, so the initial values stay.
test.each(['no JSON', '{"state":{"size":3},"version":0}', SAVED.replace('0}', '1}'), 'null'])(
  'takes nothing from an unreadable record: %s',
  async (text) => {
    await SecureStore.setItemAsync(KEY, text);
    const { useStore, hydrate } = makeStore();
    await hydrate();
    expect(useStore.getState()).toMatchObject({ sound: 'normal', color: 'none', hasHydrated: true });
  },
);

test('a change made while the record is read wins, the other fields are restored', async () => {
  await SecureStore.setItemAsync(KEY, SAVED);
  const { useStore, hydrate } = makeStore();

  const hydration = hydrate();
  // Not written yet, as a read is under way. `sound` now differs from its initial value, so
  // hydration takes only `color` from the record and then writes the merged state.
  useStore.getState().setSound('quiet');
  await hydration;
  await settled();

  expect(useStore.getState()).toMatchObject({ sound: 'quiet', color: 'red' });
  expect(await stored()).toBe('{"state":{"sound":"quiet","color":"red"},"version":0}');
});

test('writes and removals land in the order in which they were asked for', async () => {
  const { useStore, clear } = makeStore();
  // The first write is slow: without an order it would land after the removal.
  const write = jest.mocked(SecureStore.setItemAsync).getMockImplementation();
  jest.mocked(SecureStore.setItemAsync).mockImplementationOnce(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await write?.(...entry);
  });

  useStore.getState().setSound('loud');
  await clear();
  expect(await stored()).toBeNull();

  // The other way round: the removal is queued first, so the write of 'quiet' follows it and
  // survives.
  const removal = clear();
  useStore.getState().setSound('quiet');
  await removal;
  await settled();
  expect(await stored()).toContain('quiet');
});

// Clearing queues a write of the initial state before the removal, so 'normal' has replaced 'loud'
// by the time the removal fails.
test('when the removal fails, the entry holds the empty state and the caller hears of it', async () => {
  const { useStore, clear } = makeStore();
  useStore.getState().setSound('loud');
  jest.mocked(SecureStore.deleteItemAsync).mockRejectedValueOnce(new Error('busy'));

  await expect(clear()).rejects.toThrow('busy');
  expect(await stored()).toContain('normal');
});
