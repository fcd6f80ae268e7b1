import type { Outcome } from '../docstore';

/** What the app writes for a message without words. */
const MEDIA_TEXT = '📎 Media';
/** The preview is looked for in so many of the newest messages. */
const LOOKED_THROUGH = 10;

/** What the list shows of a conversation: its newest message that hasn't been taken back. */
export function previewOf(path: string, outcome: Outcome) {
  const newest = outcome
    .query(`${path}/messages`)
    .map(({ data }) => data)
    .sort((a, b) => Number(b.timestamp) - Number(a.timestamp))
    .slice(0, LOOKED_THROUGH)
    .find(({ isUnsent }) => isUnsent !== true);
  if (!newest) return null;
  const { text, media, timestamp, senderId } = newest;
  return { text: text || (media ? MEDIA_TEXT : ''), timestamp, senderId };
}
