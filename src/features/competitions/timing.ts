import { parseDateString } from '#/core/dates/dateText';
import { type Countdown, countDownTo } from '#/core/dates/timeLeft';

// A competition is open until its last day ends where the viewer is, whatever time and zone the end date carries.

/** `useCountdown` makes it a live one. */
export function formatCompetitionRemainingTime(endDate: string | null | undefined): Countdown {
  return countDownTo(parseDateString(endDate)?.setHours(23, 59, 59, 999) ?? 0);
}

/** "March 10, 2025", in both languages. A date that can't be read is shown as it came. */
export function formatCompetitionDeadline(endDate: string | null | undefined): string {
  const date = parseDateString(endDate);
  return (
    date?.toLocaleDateString('en-US', { year: 'numeric', month: 'long', day: 'numeric' }) ?? endDate ?? ''
  );
}

/** False on the last day, and for a date that can't be read. */
export function isCompetitionDeadlinePassed(endDate: string | null | undefined): boolean {
  const date = parseDateString(endDate);
  return date !== null && date.setHours(0, 0, 0, 0) < new Date().setHours(0, 0, 0, 0);
}
