import type { ApiMessageBundleInput } from '#/core/api/operations.generated';
import { getNumericValue } from '#/core/money/amounts';
import { latinDigits } from '#/core/texts/latinDigits';
import type { ArtistMessageBundle } from './records';

/** In Danish kroner. */
export const MESSAGE_BUNDLE_LIMITS = {
  MINIMUM_PRICE_PER_MESSAGE: 5,
  MAXIMUM_PRICE_PER_MESSAGE: 50,
  MAX_BUNDLES: 5,
};

/** Without an id where the server tells none, as in the set-up. */
export type SavedBundle = Omit<ArtistMessageBundle, 'id' | 'currency'> & { id?: string };

/** A bundle as somebody is changing it. */
export interface EditableMessageBundle {
  /** Counts on from the first row, and means nothing to the server. */
  id: number;
  /** As the server has it; absent from a new one. */
  saved?: SavedBundle;
  messages: string;
  price: string;
}

export type MessageBundleField = 'messages' | 'price';

const EMPTY_ROW: EditableMessageBundle = { id: 1, messages: '', price: '' };

/** Those that fans can buy; all of them while the artist takes no messages. There is always a row to fill in. */
export function toRows(saved: SavedBundle[]): EditableMessageBundle[] {
  const active = saved.filter(({ isActive }) => isActive);
  const shown = active.length > 0 ? active : saved;
  if (shown.length === 0) return [EMPTY_ROW];
  return shown.map((bundle, index) => ({
    id: index + 1,
    saved: bundle,
    messages: String(bundle.messageCount),
    price: String(bundle.price),
  }));
}

export function withField(
  rows: EditableMessageBundle[],
  id: number,
  field: MessageBundleField,
  typed: string,
): EditableMessageBundle[] {
  // Nobody buys half a message.
  const value = field === 'messages' ? latinDigits(typed).replace(/\D/g, '') : getNumericValue(typed);
  return rows.map((row) => (row.id === id ? { ...row, [field]: value } : row));
}

export function withNewRow(rows: EditableMessageBundle[]): EditableMessageBundle[] {
  if (rows.length >= MESSAGE_BUNDLE_LIMITS.MAX_BUNDLES) return rows;
  return [...rows, { ...EMPTY_ROW, id: Math.max(0, ...rows.map(({ id }) => id)) + 1 }];
}

export type BundleProblem =
  | { reason: 'incomplete' | 'invalid' }
  | { reason: 'limitExceeded'; messages: number; minPrice: number; maxPrice: number };

/** Why the rows can't be sold as they are, if so. */
export function findBundleProblem(rows: EditableMessageBundle[]): BundleProblem | null {
  if (rows.some(({ messages, price }) => !messages || !price)) return { reason: 'incomplete' };
  // A lone point is no number, and not above zero either.
  if (rows.some(({ messages, price }) => !(Number(messages) > 0 && Number(price) > 0))) {
    return { reason: 'invalid' };
  }
  for (const { messages: count, price } of rows) {
    const messages = Number(count);
    const minPrice = messages * MESSAGE_BUNDLE_LIMITS.MINIMUM_PRICE_PER_MESSAGE;
    const maxPrice = messages * MESSAGE_BUNDLE_LIMITS.MAXIMUM_PRICE_PER_MESSAGE;
    if (Number(price) < minPrice || Number(price) > maxPrice) {
      return { reason: 'limitExceeded', messages, minPrice, maxPrice };
    }
  }
  return null;
}

/**
 * What is sent. While messages are switched off, new rows are left out, and what can't be sold stays as it was stored.
 */
export function getBundleInput(
  rows: EditableMessageBundle[],
  isActive: boolean,
  nameOf: (number: number) => string,
): ApiMessageBundleInput[] {
  return rows.flatMap((row, index) => {
    const { saved } = row;
    if (!isActive && !saved) return [];
    const typed = { messageCount: Number(row.messages), price: Number(row.price) };
    const { messageCount, price } = saved && findBundleProblem([row]) ? saved : typed;
    const name = saved?.name || nameOf(index + 1);
    return { ...(saved?.id && { id: saved.id }), name, messageCount, price, isActive };
  });
}
