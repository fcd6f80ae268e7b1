/*
 * Runs one short thread over two days through toThreadRows and checks the place that each row is
 * given.
 */
import type { ChatMessage } from '../records';
import { toThreadRows } from './threadRows';

/**
 * The time has no zone and is read as local, so the days fall the same everywhere.
 */
const at = (time: string, sender: ChatMessage['sender'], more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: time,
  sender,
  createdAtMs: new Date(`2026-12-${time}`).getTime(),
  read: false,
  seen: false,
  ...more,
});

test('each message knows its place: days, runs, the picture beside the last of a run, the mark under the last', () => {
  const rows = toThreadRows([
    at('20T10:00', 'artist'),
    at('20T10:01', 'artist'),
    at('20T10:02', 'user'),
    at('21T09:00', 'artist', { isUnsent: true }),
    at('21T09:01', 'artist'),
    at('21T09:02', 'user'),
    at('21T09:03', 'user', {
      id: 'local-1',
      outgoing: { messageId: 'm1', progress: 'underWay', follows: 0 },
    }),
  ]);
  expect(rows.map(({ isFirstOfDay }) => isFirstOfDay)).toEqual([
    true,
    false,
    false,
    true,
    false,
    false,
    false,
  ]);
  expect(rows.map(({ gapAbove }) => gapAbove)).toEqual([12, 4, 12, 12, 4, 12, 4]);
  // The fourth is true although the same sender goes on: an unsent message ends its run.
  expect(rows.map((row) => row.isLastInArtistGroup)).toEqual([false, true, false, true, true, false, false]);
  expect(rows.findIndex((row) => row.isLastInUserGroup)).toBe(6);
  // The key comes from outgoing.messageId and not from the id 'local-1'.
  expect(rows.at(-1)?.key).toBe('m1');
});
