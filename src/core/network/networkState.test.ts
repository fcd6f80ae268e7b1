/*
 * Drives the cached network state with a mocked platform and fake timers. Before a test runs, the
 * state is set to online, tracking starts and its first reading is let through; then `heard`
 * begins to record, so it holds what the test itself causes. Tests send news through `report` and
 * `changeAppState`, which are the callbacks that tracking has registered. State, grace timer and
 * listeners live in the module and outlast a test, which is why `stop` has to run after it.
 */
import { onlineManager } from '@tanstack/react-query';
import { AppState, type AppStateStatus } from 'react-native';
import { type NetworkReading, readNetwork, watchNetwork } from '#/platform/network';
import {
  addCachedNetworkListener,
  getCachedNetworkState,
  type NetworkState,
  refreshCachedNetworkState,
  setCachedNetworkState,
  trackNetwork,
} from './networkState';

jest.mock('#/platform/network', () => ({ readNetwork: jest.fn(), watchNetwork: jest.fn() }));

const reading = (isConnected: boolean | undefined, type: string) => ({ isConnected, type }) as NetworkReading;
const WIFI = reading(true, 'WIFI');
const NONE = reading(false, 'NONE');
const MINUTE = 60_000;

let report: (reading: NetworkReading) => void;
let changeAppState: (state: AppStateStatus) => void;
let heard: NetworkState[];
let stop: () => void;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(readNetwork).mockReset().mockResolvedValue(WIFI);
  jest.mocked(watchNetwork).mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: () => {} };
  });
  // Going online clears the grace timer and the start of the outage that an earlier test may have
  // left behind.
  setCachedNetworkState({ isOnline: true });
  const stopTracking = trackNetwork();
  // Lets the reading that `trackNetwork` has asked for arrive, so that it neither lands in `heard`
  // nor overwrites the test's news.
  await jest.advanceTimersByTimeAsync(0);
  heard = [];
  const stopListening = addCachedNetworkListener((state) => heard.push(state));
  stop = () => {
    stopTracking();
    stopListening();
  };
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test.each([
  [undefined, 'WIFI', true, false],
  [true, 'CELLULAR', true, true],
  [false, 'CELLULAR', false, false],
  [undefined, 'NONE', false, false],
])('connected: %s over %s', (isConnected, type, isOnline, isPoorConnection) => {
  // An unknown connection counts as online unless the type is NONE. A poor connection has to be
  // online first: `false` over CELLULAR gives neither.
  report(reading(isConnected, type));
  expect(getCachedNetworkState()).toMatchObject({ isOnline, isPoorConnection, type });
  expect(onlineManager.isOnline()).toBe(isOnline);
});

test('a minute offline is no lasting loss', async () => {
  report(NONE);
  await jest.advanceTimersByTimeAsync(MINUTE);
  report(WIFI);
  // Six minutes in all, well past the three at which the grace timer would have fired had the
  // return not cleared it. Two entries in `heard` show that it stayed silent.
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  expect(heard.map(({ isPersistentOffline }) => isPersistentOffline)).toEqual([false, false]);
});

test.each([
  ['the system still says so', () => Promise.resolve(NONE)],
  ['the system does not answer properly', () => Promise.reject(new Error('busy'))],
])('three minutes offline are one, counted from the first news, when %s', async (_, read) => {
  jest.mocked(readNetwork).mockImplementation(read);
  report(NONE);
  await jest.advanceTimersByTimeAsync(2 * MINUTE);
  // Repeated bad news must not start the count again: the timer still ends at 180,000 ms, not at
  // 300,000.
  report(NONE);
  // This makes 179,999 ms offline. The next millisecond fires the timer, which asks the system;
  // when that fails, the module reports the loss by itself.
  await jest.advanceTimersByTimeAsync(MINUTE - 1);
  expect(getCachedNetworkState().isPersistentOffline).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(heard.at(-1)?.isPersistentOffline).toBe(true);

  report(WIFI);
  expect(heard.at(-1)).toMatchObject({ isOnline: true, isPersistentOffline: false });
});

test('a slow reading does not undo newer news', async () => {
  let answer: (reading: NetworkReading) => void = () => {};
  jest.mocked(readNetwork).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const refresh = refreshCachedNetworkState();
  // Raises the update count while the reading is under way, so the late WIFI is dropped and the
  // refresh resolves with the offline state.
  report(NONE);
  answer(WIFI);
  expect(await refresh).toMatchObject({ isOnline: false });
});

test('the app asks again when it comes back to the foreground', async () => {
  jest.mocked(readNetwork).mockResolvedValue(NONE);
  // A reading would say NONE, so staying online shows that going to the background asks nothing.
  changeAppState('background');
  await jest.advanceTimersByTimeAsync(0);
  expect(getCachedNetworkState().isOnline).toBe(true);
  changeAppState('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(getCachedNetworkState().isOnline).toBe(false);
});

test('a listener that fails stops neither the others nor the news', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Added before `last`, and a set keeps its order: the error is thrown before `last` has its
  // turn.
  const stopFailing = addCachedNetworkListener(() => {
    throw new Error('oops');
  });
  const last = jest.fn();
  const stopLast = addCachedNetworkListener(last);
  report(NONE);
  // Both leave before the assertion, so a failed one leaves no listener in the module.
  stopFailing();
  stopLast();
  expect(last).toHaveBeenCalledTimes(1);
  logged.mockRestore();
});
