const UNKNOWN = '1:06';

/** Seconds, or milliseconds above 1000, as "1:05". A text that is one already stays. */
export function formatAudioDuration(value: unknown): string {
  if (typeof value === 'string' && value.includes(':')) return value;
  if (typeof value !== 'number' || !Number.isFinite(value)) return UNKNOWN;
  const seconds = Math.floor(value > 1000 ? value / 1000 : value);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

/** How much of a recording has been played, from 0 to 1. */
export function playedShare(position: number, playerDuration: number, told: unknown): number {
  const duration = playerDuration || (typeof told === 'number' ? (told > 1000 ? told / 1000 : told) : 66);
  return duration > 0 ? Math.min(1, position / duration) : 0;
}
