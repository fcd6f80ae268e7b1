import { useByTheClock } from './clock';
import { type Countdown, countDownTo } from './timeLeft';

/** Counts down to a moment: each minute, and on the last day each second. */
export function useCountdown(moment: number): Countdown {
  const isUrgent = useByTheClock(() => countDownTo(moment).isUrgent);
  const timeLeft = useByTheClock(() => countDownTo(moment).timeLeft, isUrgent ? 'second' : 'minute');
  const ended = useByTheClock(() => countDownTo(moment).ended);
  return { timeLeft, ended, isUrgent };
}
