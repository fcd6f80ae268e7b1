/*
 * Checks that a closing sheet calls `onClosed` exactly once, though the package and the sheet's
 * own timer can both report it, and that its content is gone afterwards. A mock stands in for the
 * package, and the test fires its `onClose` by hand.
 */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GenericBottomSheet } from './GenericBottomSheet';

let close = () => {};
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual('@gorhom/bottom-sheet/mock'),
  __esModule: true,
  default: ({ onClose, children }: BottomSheetProps) => {
    close = () => onClose?.();
    return children;
  },
}));

afterEach(() => jest.useRealTimers());

const sheet = (isOpen: boolean, onClosed: () => void) => (
  <GenericBottomSheet
    isOpen={isOpen}
    onClose={() => {}}
    onClosed={onClosed}
    label="Menu"
    backgroundColor="#fff"
  >
    <Text>Share</Text>
  </GenericBottomSheet>
);

test('a sheet tells once that it has closed, also when the phone is too busy to draw it', () => {
  jest.useFakeTimers();
  const onClosed = jest.fn();
  const { rerender } = render(sheet(true, onClosed));
  // The second round opens the same sheet again, so the count must go from 1 to 2.
  for (const times of [1, 2]) {
    rerender(sheet(true, onClosed));
    expect(screen.getByText('Share')).toBeTruthy();
    rerender(sheet(false, onClosed));
    // Within one `act` both signals arrive before React draws the first one's result; 1000 ms is
    // well past the sheet's 500.
    act(() => {
      close();
      jest.advanceTimersByTime(1000);
    });
    expect(onClosed).toHaveBeenCalledTimes(times);
    expect(screen.queryByText('Share')).toBeNull();
  }
});
