// A competition is open until its last day ends where the viewer is, whatever time and zone the end date carries.

export interface CompetitionCountdown {
  /** "2d 5h 7m", on the last day "05:07:09", then "Ended". */
  timeLeft: string;
  ended: boolean;
  /** Less than a day remains. */
  isUrgent: boolean;
}

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** "2025-03-10", whatever stands behind it, is that day's local midnight. */
export function parseDateString(text: string | null | undefined): Date | null {
  if (!text?.trim()) return null;
  const [, year, month, day] = /^\s*(\d+)-(\d+)-(\d+)/.exec(text) ?? [];
  const date = day ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(text);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** Call it again every second for a live countdown. */
export function formatCompetitionRemainingTime(endDate: string | null | undefined): CompetitionCountdown {
  const remaining = (parseDateString(endDate)?.setHours(23, 59, 59, 999) ?? 0) - Date.now();
  if (remaining <= 0) return { timeLeft: 'Ended', ended: true, isUrgent: false };

  const days = Math.floor(remaining / DAY_MS);
  const hours = Math.floor((remaining % DAY_MS) / HOUR_MS);
  const minutes = Math.floor((remaining % HOUR_MS) / MINUTE_MS);
  if (days > 0) return { timeLeft: `${days}d ${hours}h ${minutes}m`, ended: false, isUrgent: false };

  const seconds = Math.floor((remaining % MINUTE_MS) / SECOND_MS);
  const timeLeft = [hours, minutes, seconds].map((part) => String(part).padStart(2, '0')).join(':');
  return { timeLeft, ended: false, isUrgent: true };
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
