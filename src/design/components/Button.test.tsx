/*
 * Presses a `Button` under a faked clock, which decides what the press guard sees as the time
 * between two presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

afterEach(() => jest.useRealTimers());

test('takes a press only 400 ms after the last one it took', () => {
  jest.useFakeTimers({ now: 1_000_000 });
  const onPress = jest.fn();
  render(<Button title="Pay" onPress={onPress} />);

  // Ignored presses don't extend the wait.
  const acceptedAt = [0, 300, 600, 999, 1000].filter((time) => {
    // 300 is too soon after 0. 600 counts from 0, not from the ignored 300. 999 is only 399 ms
    // after 600, and 1000 is exactly 400 ms after it, which is enough.
    jest.setSystemTime(1_000_000 + time);
    const before = onPress.mock.calls.length;
    fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
    return onPress.mock.calls.length > before;
  });

  expect(acceptedAt).toEqual([0, 600, 1000]);
});

test('goes on working when the clock is set back', () => {
  jest.useFakeTimers({ now: 1_000_000 });
  const onPress = jest.fn();
  render(<Button title="Pay" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  // The clock now stands 990 s before the first press, so the time since then is negative.
  jest.setSystemTime(10_000);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([{ loading: true }, { disabled: true }])('is deaf while %o', (state) => {
  const onPress = jest.fn();
  render(<Button title="Pay" onPress={onPress} {...state} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});
