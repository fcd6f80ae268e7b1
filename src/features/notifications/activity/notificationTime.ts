import { parseCreatedAtMs } from '#/core/dates/createdAt';

/** "12m ago", up to a week; then the day. Short enough to read the same in all languages. */
export function formatNotificationTimestamp(createdAt: unknown, now = Date.now()): string {
  const time = parseCreatedAtMs(createdAt) || now;
  const minutes = Math.floor((now - time) / 60_000);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (minutes < 1) return 'Just now';
  if (hours < 1) return `${minutes}m ago`;
  if (days < 1) return `${hours}h ago`;
  if (days < 7) return `${days}d ago`;
  return new Date(time).toLocaleDateString('en-US', { month: 'short', day: 'numeric' });
}
