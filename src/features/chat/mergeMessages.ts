import { CHAT_SENDER, type ChatMessage } from './records';

const MINUTE_MS = 60_000;

/**
 * What is held of a conversation when the back end's messages have changed: all of these, and behind them the copies of
 * those that it doesn't have yet.
 */
export function mergeMessages(held: ChatMessage[], remote: ChatMessage[]): ChatMessage[] {
  const copies = held.filter(({ outgoing }) => outgoing);
  if (copies.length === 0) return remote;
  const sentIds = new Set(copies.map(({ outgoing }) => outgoing?.messageId));
  const knownIds = new Set(held.map(({ id }) => id));
  const isFirst = held.length === copies.length;

  // A back end may give ids of its own. Then a message that has just come counts as the copy that looks like it, once.
  const arrived = remote.filter(
    ({ id, sender }) => sender === CHAT_SENDER.USER && !sentIds.has(id) && !knownIds.has(id),
  );
  const remoteIds = new Set(remote.map(({ id }) => id));
  const waiting = copies.filter((copy) => {
    if (remoteIds.has(copy.outgoing?.messageId ?? '')) return false;
    // Of an earlier run: another "Yes" or recording of that day would count as the one that never went out.
    if (isFirst && copy.outgoing?.progress === 'failed') return true;
    const since = isFirst ? (copy.createdAtMs ?? 0) - MINUTE_MS : 0;
    const match = arrived.findIndex(
      (message) => shapeOf(message) === shapeOf(copy) && (message.createdAtMs ?? since) >= since,
    );
    if (match >= 0) arrived.splice(match, 1);
    return match < 0;
  });
  return [...remote, ...waiting];
}

const shapeOf = ({ text = '', media }: ChatMessage) =>
  JSON.stringify([text, media?.type, media?.images?.length ?? 0]);
