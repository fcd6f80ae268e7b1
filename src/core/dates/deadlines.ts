import { MONTH_NAMES } from './calendar';
import { parseShownDate } from './dateText';

/** The moment that is this many hours from now, as the back end takes it. */
export function getDeadlineIsoString(hours: number): string {
  const deadline = Date.now() + hours * 3_600_000;
  return new Date(deadline > 0 ? deadline : Date.now()).toISOString();
}

/** A long date in the phone's language. A text that is no date is shown as it is. */
export function formatDeadlineDate(text: string | null | undefined, fallback = '—'): string {
  if (!text) {
    return fallback;
  }
  const date = parseShownDate(text);
  return date?.toLocaleDateString(undefined, { day: 'numeric', month: 'long', year: 'numeric' }) ?? text;
}

/** The same with the time of day, for what ends in the middle of one. */
export function formatDeadlineMoment(text: string): string {
  const date = parseShownDate(text);
  const time = date?.toLocaleTimeString(undefined, { hour: 'numeric', minute: '2-digit' });
  return [formatDeadlineDate(text), time].filter(Boolean).join(', ');
}

/** "March 5 2026", in both languages. */
export function formatApplicationDate(text: string | null | undefined): string {
  if (!text) {
    return '';
  }
  const date = parseShownDate(text);
  return date ? `${MONTH_NAMES[date.getMonth()]} ${date.getDate()} ${date.getFullYear()}` : text;
}
