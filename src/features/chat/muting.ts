import type { ChatConversation } from './records';

const HOUR_MS = 60 * 60 * 1000;

export type MuteDurationKey = '1_hour' | '8_hours' | '24_hours' | 'until_change';

const HOURS: Partial<Record<string, number>> = { '1_hour': 1, '8_hours': 8, '24_hours': 24 };

/** In milliseconds; null for a mute without end. */
export function muteUntilFromDuration(key?: MuteDurationKey, now = Date.now()): number | null {
  const hours = key && HOURS[key];
  return hours ? now + hours * HOUR_MS : null;
}

/** The one test whether a mute is in force. */
export function isMuteActive(muted?: boolean, until?: number | null, now = Date.now()): boolean {
  return Boolean(muted) && (until == null || now < until);
}

export function isConversationMuted(
  { mutedBy, mutedUntil }: ChatConversation,
  participantId: string,
  now?: number,
): boolean {
  return isMuteActive(mutedBy[participantId], mutedUntil[participantId], now);
}
