import { formatEventTime, getEventDateDisplay } from '#/core/dates/eventDates';
import type { TranslationFunction } from '#/core/texts/translate';

/** "27 Dec at 7:30 PM", in the phone's language, as far as the day and the time are known. */
export function formatEventMoment(
  event: { date?: string | null; time?: string | null },
  t: TranslationFunction<'Events'>,
): string {
  const { day, month, year } = getEventDateDisplay(event.date);
  const date = [day, month, year].filter(Boolean).join(' ');
  const time = formatEventTime(event.time);
  return date && time ? t('dateTime', { date, time }) : date || time;
}
