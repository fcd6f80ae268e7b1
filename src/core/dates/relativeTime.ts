import type { Locale } from '#/core/texts/locale';
import { getTranslationFunction, type TextParameters } from '#/core/texts/translate';
import { parseCreatedAtMs } from './createdAt';

function countUnits(sinceMs: number) {
  const minutes = Math.floor(sinceMs / 60_000);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  return { minutes, hours, days, weeks: Math.floor(days / 7) };
}

/** "5 minutes ago", up to four weeks; then the date. */
export function formatRelativeTimestamp(createdAt: unknown, locale: Locale): string {
  const t = getTranslationFunction(locale, 'Common.ago');
  const time = parseCreatedAtMs(createdAt);
  const { minutes, hours, days, weeks } = countUnits(Date.now() - time);
  if (time === 0 || minutes < 1) {
    return t('now');
  }
  if (hours < 1) {
    return minutes === 1 ? t('minute') : t('minutes', { count: minutes });
  }
  if (days < 1) {
    return hours === 1 ? t('hour') : t('hours', { count: hours });
  }
  if (weeks < 1) {
    return days === 1 ? t('day') : t('days', { count: days });
  }
  if (weeks < 5) {
    return weeks === 1 ? t('week') : t('weeks', { count: weeks });
  }
  return new Date(time).toLocaleDateString();
}

type ActiveStatusKey =
  | 'thread.activeRecently'
  | 'thread.activeNow'
  | 'thread.activeMinutesAgo'
  | 'thread.activeHoursAgo'
  | 'thread.activeYesterday'
  | 'thread.activeDaysAgo';

/** How long ago somebody was there; `t` is the translation function of "Chats". */
export function formatActiveStatus(
  lastActiveAt: unknown,
  t: (key: ActiveStatusKey, parameters?: TextParameters) => string,
): string {
  const time = parseCreatedAtMs(lastActiveAt);
  const { minutes, hours, days, weeks } = countUnits(Date.now() - time);
  if (time === 0 || weeks >= 1) {
    return t('thread.activeRecently');
  }
  if (minutes < 2) {
    return t('thread.activeNow');
  }
  if (hours < 1) {
    return t('thread.activeMinutesAgo', { count: minutes });
  }
  if (days < 1) {
    return t('thread.activeHoursAgo', { count: hours });
  }
  return days === 1 ? t('thread.activeYesterday') : t('thread.activeDaysAgo', { count: days });
}
