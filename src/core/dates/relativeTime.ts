import type { TextParameters } from '#/core/texts/translate';
import { parseCreatedAtMs } from './createdAt';

function countUnits(sinceMs: number) {
  const minutes = Math.floor(sinceMs / 60_000);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  return { minutes, hours, days, weeks: Math.floor(days / 7) };
}

function ago(count: number, unit: string): string {
  return `${count} ${unit}${count === 1 ? '' : 's'} ago`;
}

/** "5 minutes ago", up to four weeks; then the date. */
export function formatRelativeTimestamp(createdAt: unknown): string {
  const time = parseCreatedAtMs(createdAt);
  const { minutes, hours, days, weeks } = countUnits(Date.now() - time);
  if (time === 0 || minutes < 1) {
    return 'just now';
  }
  if (hours < 1) {
    return ago(minutes, 'minute');
  }
  if (days < 1) {
    return ago(hours, 'hour');
  }
  if (weeks < 1) {
    return ago(days, 'day');
  }
  return weeks < 5 ? ago(weeks, 'week') : new Date(time).toLocaleDateString();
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
