import { parseMoment } from './dateText';

/** Below this a number counts seconds, from it on milliseconds. */
const SMALLEST_MILLISECONDS = 1e12;

function fromEpoch(value: number): number {
  return value < SMALLEST_MILLISECONDS ? value * 1000 : value;
}

/** Epoch milliseconds of a time in any form that the back end and the documents use; 0 when it is unknown. */
export function parseCreatedAtMs(value: unknown): number {
  if (typeof value === 'number') {
    return Number.isFinite(value) ? fromEpoch(value) : 0;
  }
  if (value instanceof Date) {
    return value.getTime() || 0;
  }
  if (typeof value === 'object' && value !== null) {
    const { createdAt, $date } = value as { createdAt?: unknown; $date?: unknown };
    return parseCreatedAtMs(createdAt ?? $date);
  }
  if (typeof value !== 'string') {
    return 0;
  }
  const text = value.trim();
  return /^\d+$/.test(text) ? fromEpoch(Number(text)) : parseMoment(text) || 0;
}

/** For records that must carry a time: an unknown one becomes now. */
export function toIsoCreatedAt(value: unknown): string {
  const time = parseCreatedAtMs(value);
  return new Date(time > 0 ? time : Date.now()).toISOString();
}

/** A record with both times as ISO text. What was never changed was last changed when it was made. */
export function withIsoTimes<Item extends { createdAt: unknown; updatedAt?: unknown }>(item: Item) {
  const { createdAt, updatedAt } = item;
  return { ...item, createdAt: toIsoCreatedAt(createdAt), updatedAt: toIsoCreatedAt(updatedAt || createdAt) };
}

/** Newest first, unknown times last. */
export function sortByCreatedAtDesc<Item>(
  items: readonly Item[],
  getCreatedAt: (item: Item) => unknown,
): Item[] {
  return items
    .map((item) => ({ item, time: parseCreatedAtMs(getCreatedAt(item)) }))
    .sort((a, b) => b.time - a.time)
    .map(({ item }) => item);
}
