import { MS_PER_DAY, startOfDay } from './calendar';
import { parseCreatedAtMs } from './createdAt';

const SHORT_WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export function formatMessageTime(date = new Date()): string {
  return date.toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
}

/** Equal for two messages of the same day; empty for an unknown time. */
export function chatDayKey(createdAt: unknown): string {
  const time = parseCreatedAtMs(createdAt);
  if (time === 0) {
    return '';
  }
  const date = new Date(time);
  return `${date.getFullYear()}-${date.getMonth()}-${date.getDate()}`;
}

function formatTwelveHours(date: Date): string {
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${date.getHours() % 12 || 12}:${minutes} ${date.getHours() < 12 ? 'am' : 'pm'}`;
}

/** The line above a day's first message; empty for an unknown time. */
export function formatChatDayLabel(createdAt: unknown, now = new Date()): string {
  const time = parseCreatedAtMs(createdAt);
  if (time === 0) {
    return '';
  }
  const date = new Date(time);
  // Rounded, because the day on which the clocks change has 23 or 25 hours.
  const daysAgo = Math.round((startOfDay(now).getTime() - startOfDay(date).getTime()) / MS_PER_DAY);
  if (daysAgo === 0) {
    return `Today, ${formatTwelveHours(date)}`;
  }
  const day =
    daysAgo > 0 && daysAgo < 7
      ? SHORT_WEEKDAYS[date.getDay()]
      : date.toLocaleDateString('en-US', { month: 'short', day: 'numeric' });
  return `${day} at ${formatTwelveHours(date)}`;
}
