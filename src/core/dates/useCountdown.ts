import { useByTheClock } from './clock';
import type { Countdown } from './timeLeft';

/** A countdown that goes on by itself: each minute, and on the last day each second. */
export function useCountdown(read: () => Countdown): Countdown {
  const isUrgent = useByTheClock(() => read().isUrgent);
  const timeLeft = useByTheClock(() => read().timeLeft, isUrgent ? 'second' : 'minute');
  const ended = useByTheClock(() => read().ended);
  return { timeLeft, ended, isUrgent };
}
