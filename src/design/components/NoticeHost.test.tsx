/*
 * Checks with fake timers that a repeated failure starts its time on screen afresh.
 */
import { act, render, screen } from '@testing-library/react-native';
import { showFailure } from '#/core/notices/noticeStore';
import { NoticeHost } from './NoticeHost';

afterEach(() => jest.useRealTimers());

test('the same failure, told again, stands as long as a new one', () => {
  jest.useFakeTimers();
  render(<NoticeHost />);
  const fail = () => act(() => showFailure('Not now.'));
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  // At 6000 ms the notice is 3000 ms past its second telling and still stands; at 7000 ms it is
  // gone.
  fail();
  pass(3000);
  fail();
  pass(3000);
  expect(screen.getByText('Not now.')).toBeTruthy();
  pass(1000);
  expect(screen.queryByText('Not now.')).toBeNull();
});
