/*
 * Checks the free room at the lower edge for each kind of foot, first without the player's bar and
 * then with it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Foot, useRoomAtFoot, useShowMiniPlayerBar } from './roomAtFoot';

jest.mock('react-native-safe-area-context');

// The player adds 88 above a tab bar: 72 for itself and 8 on either side. On a screen without an
// inset it adds 136, since 48 are then kept for the phone's bar.
test.each<[Foot, number, { silent: number; playing: number }]>([
  ['tabBar', 24, { silent: 100, playing: 188 }],
  ['tabBar', 0, { silent: 124, playing: 212 }],
  ['screen', 24, { silent: 24, playing: 112 }],
  // Where the phone tells of no bar, the player keeps clear of one all the same.
  ['screen', 0, { silent: 0, playing: 136 }],
  ['window', 24, { silent: 24, playing: 24 }],
])('at the foot of a %s with an inset of %i', (foot, bottom, room) => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 0, left: 0, right: 0, bottom });
  const { result } = renderHook(() => useRoomAtFoot(foot));
  expect(result.current).toBe(room.silent);
  const player = renderHook(() => useShowMiniPlayerBar(true));
  expect(result.current).toBe(room.playing);
  act(() => player.unmount());
});
