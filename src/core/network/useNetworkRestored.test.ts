/*
 * Checks that the hook calls back once after a long outage and not at all after a short one, with
 * the real network state and a platform that stays offline.
 */
import { renderHook } from '@testing-library/react-native';
import { setCachedNetworkState } from './networkState';
import { useNetworkRestored } from './useNetworkRestored';

jest.mock('#/platform/network', () => ({ readNetwork: async () => ({ isConnected: false, type: 'NONE' }) }));

test.each([
  { seconds: 10, refreshes: 0 },
  { seconds: 200, refreshes: 1 },
])('$seconds seconds without network: $refreshes refreshes', async ({ seconds, refreshes }) => {
  jest.useFakeTimers();
  const refresh = jest.fn();
  renderHook(() => useNetworkRestored(refresh));
  setCachedNetworkState({ isOnline: false });
  // At 180 seconds the grace timer makes the loss persistent: 200 gets there, 10 doesn't.
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  setCachedNetworkState({ isOnline: true });
  // The first return has already reset what the hook remembers, so a second one adds no refresh.
  setCachedNetworkState({ isOnline: true });
  expect(refresh).toHaveBeenCalledTimes(refreshes);
  jest.useRealTimers();
});
