import { parseDateString } from './dateText';

/** "18:30:00" as "6:30 PM". What already says am or pm, or is no time, stays as it is. */
export function formatEventTime(text: string | null | undefined): string {
  const time = text?.trim() ?? '';
  const [hourText = '', minuteText] = time.split(':');
  if (/am|pm/i.test(time) || minuteText === undefined) {
    return time;
  }
  const hour = Number(hourText);
  if (!(hour >= 0 && hour <= 23)) {
    return time.slice(0, 5);
  }
  return `${hour % 12 || 12}:${minuteText.slice(0, 2).padStart(2, '0')} ${hour < 12 ? 'AM' : 'PM'}`;
}

export interface EventDateDisplay {
  day: string;
  month: string;
  /** Empty in the current year. */
  year: string;
  full: string;
}

/** The parts of an event's date in the phone's language; a text that is no date is shown by its words. */
export function getEventDateDisplay(text: string | null | undefined): EventDateDisplay {
  if (!text?.trim()) {
    return { day: '', month: '', year: '', full: '' };
  }
  const date = parseDateString(text);
  if (!date) {
    const [day = '', month = ''] = text.trim().split(/\s+/);
    return { day, month: month.slice(0, 3), year: '', full: text };
  }
  return {
    // Day and year are of our calendar, so the month is, too, on phones that use another one.
    day: String(date.getDate()),
    month: date.toLocaleDateString(undefined, { month: 'short', calendar: 'gregory' }),
    year: date.getFullYear() === new Date().getFullYear() ? '' : String(date.getFullYear()),
    // Lists show only the others, and making a text of a date takes long.
    get full() {
      return date.toLocaleDateString(undefined, {
        weekday: 'long',
        day: 'numeric',
        month: 'long',
        year: 'numeric',
      });
    },
  };
}

/** "7 June 2026 at 8:30 PM", in both languages. A date that can't be read is shown as it came. */
export function formatEventDisplayDate(
  dateText: string | null | undefined,
  timeText?: string | null,
): string {
  const date = parseDateString(dateText)?.toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });
  const time = formatEventTime(timeText);
  return [date ?? dateText?.trim(), time && `at ${time}`].filter(Boolean).join(' ');
}
