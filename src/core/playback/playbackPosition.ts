// Where a song or video stands, in seconds. Players report nonsense while they load: what is no length of time counts
// as 0 everywhere.

/** A player that reports a position this near to where it was sent has arrived. */
const SEEK_CONFIRM_TOLERANCE_SECONDS = 1.5;

/** After this, a player that hasn't arrived won't. */
export const SEEK_CONFIRM_TIMEOUT_MS = 12_000;

export function playbackSeconds(value: unknown): number {
  return typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : 0;
}

/** The nearest place that exists. */
export function clampSeekSeconds(target: unknown, duration: unknown): number {
  return Math.min(playbackSeconds(target), playbackSeconds(duration));
}

export function isSeekConfirmed(
  actual: unknown,
  target: unknown,
  tolerance = SEEK_CONFIRM_TOLERANCE_SECONDS,
): boolean {
  return Math.abs(playbackSeconds(actual) - playbackSeconds(target)) <= playbackSeconds(tolerance);
}

interface ShownPosition {
  isDragging: boolean;
  dragPosition: unknown;
  /** Where the player was sent, until it has arrived. */
  pendingSeekPosition?: number | null;
  actualPosition: unknown;
}

/** A progress bar holds the place that the finger chose, so that it doesn't jump back while the player seeks. */
export function displayedPlaybackPosition({
  isDragging,
  dragPosition,
  pendingSeekPosition,
  actualPosition,
}: ShownPosition): number {
  return playbackSeconds(isDragging ? dragPosition : (pendingSeekPosition ?? actualPosition));
}

/** From 0 to 1. */
export function progressRatio(position: unknown, duration: unknown): number {
  const length = playbackSeconds(duration);
  return length === 0 ? 0 : Math.min(playbackSeconds(position) / length, 1);
}

/** "3:05". There are no hours: "62:05". */
export function formatPlaybackClock(seconds: unknown): string {
  const whole = Math.floor(playbackSeconds(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

/** "-2:50". */
export function formatRemainingClock(position: unknown, duration: unknown): string {
  return `-${formatPlaybackClock(playbackSeconds(duration) - playbackSeconds(position))}`;
}

/** A ratio as the width of a bar: "42.5%". */
export function percentWidth(ratio: unknown): `${number}%` {
  return `${Number(Math.min(playbackSeconds(ratio) * 100, 100).toFixed(2))}%`;
}
