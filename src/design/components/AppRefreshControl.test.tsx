/*
 * Calls the `onRefresh` of the rendered `RefreshControl` by hand under fake timers and reads its
 * `refreshing` back, to pin down when the spinner stops.
 */
import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { AppRefreshControl } from './AppRefreshControl';

const spinner = () => screen.UNSAFE_getByType(RefreshControl).props;
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { work: 'takes 300 ms', lasts: 300, stopsAfter: 300 },
  { work: 'takes 30 s', lasts: 30_000, stopsAfter: 20_000 },
])('work that $work turns the spinner for $stopsAfter ms', async ({ lasts, stopsAfter }) => {
  render(<AppRefreshControl onRefresh={() => new Promise((resolve) => setTimeout(resolve, lasts))} />);
  act(() => void spinner().onRefresh());
  // One millisecond before the end it must still turn: at 299 ms for the short work, at 19,999 ms
  // for the work that is cut off.
  await pass(stopsAfter - 1);
  expect(spinner().refreshing).toBe(true);
  await pass(1);
  expect(spinner().refreshing).toBe(false);
});

test('a failure ends it, and a caller that says so keeps it still', async () => {
  render(<AppRefreshControl onRefresh={() => Promise.reject(new Error('offline'))} />);
  act(() => void spinner().onRefresh());
  // No time has to pass: the async `act` lets the rejected promise be handled.
  await pass(0);
  expect(spinner().refreshing).toBe(false);

  screen.rerender(<AppRefreshControl refreshing={false} onRefresh={() => new Promise(() => {})} />);
  act(() => void spinner().onRefresh());
  expect(spinner().refreshing).toBe(false);
});
