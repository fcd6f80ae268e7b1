/**
 * Holds the recorder's limits and file extension, and a clock text that rounds down: 7,900 ms
 * gives "0:07".
 */
export const AUDIO_RECORDER_MAX_DURATION_SEC = 60;
export const AUDIO_RECORDER_MAX_DURATION_MS = AUDIO_RECORDER_MAX_DURATION_SEC * 1000;
export const AUDIO_RECORDER_FILE_EXTENSION = 'm4a';

/** "0:07" */
export function formatRecorderClock(ms: number): string {
  const seconds = Math.max(0, Math.floor(ms / 1000));
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
