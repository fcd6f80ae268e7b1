import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { useScrubber } from './useScrubber';

/** The line lies 20 from the screen's edge and is 100 long. */
const at = (x: number) => ({ nativeEvent: { pageX: 20 + x, locationX: x } }) as GestureResponderEvent;
const layout = { nativeEvent: { layout: { width: 100 } } } as LayoutChangeEvent;

test('a finger that is lifted at once has chosen the place where it left the line', async () => {
  const onSeek = jest.fn();
  const { result } = await renderHook(() => useScrubber(200, onSeek));
  // All before anything is drawn again, as when a phone is busy.
  await act(() => {
    const { scrubbing } = result.current;
    scrubbing.onLayout(layout);
    scrubbing.onResponderGrant(at(10));
    scrubbing.onResponderMove(at(50));
    scrubbing.onResponderMove(at(80));
    scrubbing.onResponderRelease();
    scrubbing.onResponderMove(at(90));
  });

  expect(onSeek.mock.calls).toEqual([[160]]);
  expect(result.current.dragPosition).toBeNull();
});
