import { renderHook } from '@testing-library/react-native';
import { notifyPlaybackStarted, type PlaybackKind } from './audioFocus';
import { usePauseForOthers } from './useSound';

const pause = jest.fn();
beforeEach(() => pause.mockClear());

test.each<[PlaybackKind, 'recording' | 'message', boolean]>([
  ['recording', 'recording', true],
  ['recording', 'message', true],
  ['message', 'recording', true],
  ['message', 'message', false],
  ['music', 'message', true],
  ['unplugged', 'message', true],
])('when a %s starts, a %s gives way: %s', (started, kind, givesWay) => {
  const { unmount } = renderHook(() => usePauseForOthers(pause, { kind }));
  notifyPlaybackStarted(started);
  expect(pause).toHaveBeenCalledTimes(givesWay ? 1 : 0);
  unmount();
});

test('a sound stays when it starts itself, and goes when something lies over it', () => {
  const { result, rerender } = renderHook(
    ({ isShown }: { isShown: boolean }) => usePauseForOthers(pause, { isShown }),
    { initialProps: { isShown: true } },
  );
  result.current();
  expect(pause).not.toHaveBeenCalled();
  rerender({ isShown: false });
  expect(pause).toHaveBeenCalledTimes(1);
});
