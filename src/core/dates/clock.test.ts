import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { InFront } from '#/core/navigation/inFront';
import { countDownTo } from './timeLeft';
import { useCountdown } from './useCountdown';
import { useRelativeTime } from './useRelativeTime';

let isInFront = true;
const wrapper = ({ children }: PropsWithChildren) => InFront({ when: isInFront, children });

const NOW = Date.UTC(2026, 2, 5, 12);
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => {
  isInFront = true;
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => jest.useRealTimers());

test('an age moves on while somebody looks, and at once when they come back', async () => {
  const { result, rerender } = await renderHook(() => useRelativeTime(NOW), { wrapper });
  expect(result.current).toBe('just now');
  await pass(2 * MINUTE);
  expect(result.current).toBe('2 minutes ago');

  const running = jest.getTimerCount();
  isInFront = false;
  await rerender({});
  expect(jest.getTimerCount()).toBe(running - 1);
  await pass(60 * MINUTE);
  isInFront = true;
  await rerender({});
  expect(result.current).toBe('1 hour ago');
});

test('a countdown is drawn only when it reads differently: each minute, on the last day each second', async () => {
  const drawn: string[] = [];
  const { result } = await renderHook(() => {
    const countdown = useCountdown(() => countDownTo(NOW + DAY + MINUTE));
    drawn.push(countdown.timeLeft);
    return countdown;
  });
  await pass(30_000);
  expect(drawn).toEqual(['1d 0h 1m']);
  await pass(90_000);
  expect(result.current).toEqual({ timeLeft: '23:59:00', ended: false, isUrgent: true });
  await pass(1000);
  expect(result.current.timeLeft).toBe('23:58:59');
  await pass(DAY);
  expect(result.current).toEqual({ timeLeft: 'Ended', ended: true, isUrgent: false });
});
