/** Players report nonsense while they load: what is no length of time counts as 0. */
export function playbackSeconds(value: unknown): number {
  return typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : 0;
}

/** "3:05". There are no hours: "62:05". */
export function formatPlaybackClock(seconds: unknown): string {
  const whole = Math.floor(playbackSeconds(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
