const DATE = /^(\d{4})-(\d{2})-(\d{2})$/;
const DATE_AND_TIME = /^(\d{4}-\d{2}-\d{2})([T ]\d{2}:\d{2}(?::\d{2})?)(\.\d+)?\s*(Z|[+-]\d{2}:?\d{2})?$/i;

/**
 * Servers write times in several ways, and the phone's engine and the browser's read different ones of them:
 * all are brought into the one form that both read. A time after a space and without a zone is universal time.
 */
function toEngineForm(text: string): string {
  const match = DATE_AND_TIME.exec(text);
  if (!match) {
    return text;
  }
  const [, date, time = '', fraction = '', zone] = match;
  const knownZone = zone?.toUpperCase().replace(/^([+-]\d{2})(\d{2})$/, '$1:$2');
  const missingZone = time.startsWith(' ') ? 'Z' : '';
  return `${date}T${time.slice(1)}${fraction.slice(0, 4)}${knownZone ?? missingZone}`;
}

/** A moment in epoch milliseconds; NaN for a text that is none. A date alone is midnight in universal time. */
export function parseMoment(text: string): number {
  return Date.parse(toEngineForm(text.trim()));
}

/** For showing: a date alone is that day wherever the phone is. Null for a text that is no date. */
export function parseShownDate(text: string): Date | null {
  const [, year, month, day] = DATE.exec(text.trim()) ?? [];
  const date = year ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(parseMoment(text));
  return Number.isNaN(date.getTime()) ? null : date;
}

/** For what lies on a day, such as an event or a deadline: "2025-03-10", whatever stands behind it, is that day's local midnight. */
export function parseDateString(text: string | null | undefined): Date | null {
  if (!text?.trim()) return null;
  const [, year, month, day] = /^\s*(\d+)-(\d+)-(\d+)/.exec(text) ?? [];
  const date = day ? new Date(Number(year), Number(month) - 1, Number(day)) : new Date(text);
  return Number.isNaN(date.getTime()) ? null : date;
}
