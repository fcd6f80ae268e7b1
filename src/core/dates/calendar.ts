export const MS_PER_DAY = 86_400_000;

export const MONTH_NAMES = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

export const WEEK_DAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'] as const;

/** The cells of a month in rows of a week, Sunday first; null where another month's days would be. */
export function getCalendarDays(year: number, month: number): (number | null)[] {
  const firstWeekday = new Date(year, month, 1).getDay();
  const dayCount = new Date(year, month + 1, 0).getDate();
  const cellCount = Math.ceil((firstWeekday + dayCount) / 7) * 7;
  return Array.from({ length: cellCount }, (_, cell) => {
    const day = cell - firstWeekday + 1;
    return day >= 1 && day <= dayCount ? day : null;
  });
}

export function startOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate());
}

/** A day named as a deadline is part of the time that is left. */
export function endOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
}

function twoDigits(value: number): string {
  return String(value % 100).padStart(2, '0');
}

/**
 * A chosen day as the back end takes it, "2026-03-05". Sent as a moment it would arrive as the day before from
 * everywhere east of Greenwich.
 */
export function toDateString(date: Date): string {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export function formatDateDDMMYY(date: Date): string {
  return [date.getDate(), date.getMonth() + 1, date.getFullYear()].map(twoDigits).join(' / ');
}

export function formatDateDDMMYYYY(date: Date): string {
  return `${twoDigits(date.getDate())} / ${twoDigits(date.getMonth() + 1)} / ${date.getFullYear()}`;
}

export function formatDateMMDDYY(date: Date): string {
  return [date.getMonth() + 1, date.getDate(), date.getFullYear()].map(twoDigits).join('/');
}
