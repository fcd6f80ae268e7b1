import { parseMoment } from './dateText';

export interface Countdown {
  /** "2d 5h 7m", on the last day "05:07:09", then "Ended", in both languages. */
  timeLeft: string;
  ended: boolean;
  /** Less than a day remains. */
  isUrgent: boolean;
}

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** For what ends at an exact moment. What can't be read counts as ended. */
export function getTimeLeft(end: string | null | undefined): Countdown {
  return countDownTo(parseMoment(end ?? ''));
}

export function countDownTo(moment: number): Countdown {
  const remaining = moment - Date.now();
  if (!(remaining > 0)) return { timeLeft: 'Ended', ended: true, isUrgent: false };

  const days = Math.floor(remaining / DAY_MS);
  const hours = Math.floor((remaining % DAY_MS) / HOUR_MS);
  const minutes = Math.floor((remaining % HOUR_MS) / MINUTE_MS);
  if (days > 0) return { timeLeft: `${days}d ${hours}h ${minutes}m`, ended: false, isUrgent: false };

  const seconds = Math.floor((remaining % MINUTE_MS) / SECOND_MS);
  const timeLeft = [hours, minutes, seconds].map((part) => String(part).padStart(2, '0')).join(':');
  return { timeLeft, ended: false, isUrgent: true };
}
