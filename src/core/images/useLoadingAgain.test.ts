/*
 * Fails pictures by hand, under fake timers and a network state that the test sets. One test
 * counts the loads that follow by time and by reconnection, the other sees which cached queries a
 * signed address makes stale. The query cache is shared, so it is emptied after each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setCachedNetworkState } from '#/core/network/networkState';
import { queryClient } from '#/core/query/queryClient';
import '#/core/testing/session';
import { useLoadingAgain } from './useLoadingAgain';

const SIGNED = 'https://cdn.test/a.jpg?expires=1&signature=x';
const load = jest.fn();

const show = (address: string) => {
  const { result, rerender } = renderHook((shown: string) => useLoadingAgain(shown, load), {
    initialProps: address,
  });
  // `result.current` is read at each call, as the function holds the failure count of its own
  // render.
  return { fail: () => act(() => result.current()), rerender };
};
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  load.mockReset();
  jest.useFakeTimers();
  setCachedNetworkState({ isOnline: true });
});
afterEach(() => queryClient.clear());

test('a picture that fails is loaded again a few times, and when the connection is back', async () => {
  const picture = show('https://cdn.test/a.jpg');
  for (let times = 1; times <= 5; times += 1) {
    picture.fail();
    // Longer than the longest delay, 30 s: failures 1 to 3 each load once, while 4 and 5 have no
    // delay left.
    await wait(60_000);
  }
  expect(load).toHaveBeenCalledTimes(3);

  act(() => setCachedNetworkState({ isOnline: false }));
  act(() => setCachedNetworkState({ isOnline: true }));
  expect(load).toHaveBeenCalledTimes(4);

  // A new address starts at 0 failures, so the effect no longer listens for the connection.
  picture.rerender('https://cdn.test/next.jpg');
  act(() => setCachedNetworkState({ isOnline: false }));
  act(() => setCachedNetworkState({ isOnline: true }));
  expect(load).toHaveBeenCalledTimes(4);
});

test('for a signed address that no longer opens a fresh one is asked, once', () => {
  const isAskedFor = (key: string) => queryClient.getQueryState([key])?.isInvalidated;
  queryClient.setQueryData(['feed'], { posts: [{ images: [{ uri: SIGNED }] }] });
  queryClient.setQueryData(['songs'], []);
  const picture = show(SIGNED);
  picture.fail();
  expect([isAskedFor('feed'), isAskedFor('songs')]).toEqual([true, false]);

  // New data clears the invalidated mark, so a second request would show.
  queryClient.setQueryData(['feed'], { posts: [{ images: [{ uri: SIGNED }] }] });
  picture.fail();
  expect(isAskedFor('feed')).toBe(false);
});
