import { useState } from 'react';

interface Dated {
  id: string;
  /** ISO 8601. */
  createdAt: string;
}

/** The list, newest first, from one item on; what is newer follows at the end. */
export function startFrom<Item extends Dated>(items: readonly Item[], start: Dated | null): readonly Item[] {
  if (!start) return items;
  const found = items.findIndex(({ id }) => id === start.id);
  // Once it has been deleted, the next older one stands first.
  const at = found < 0 ? items.findIndex(({ createdAt }) => createdAt < start.createdAt) : found;
  return at <= 0 ? items : [...items.slice(at), ...items.slice(0, at)];
}

/** Begins with the item that was pressed, and keeps this order whatever is published or deleted later. */
export function useListFrom<Item extends Dated>(items: readonly Item[], chosenId: string | null) {
  const [start, setStart] = useState<Item | null>(null);
  const chosen = start ?? items.find(({ id }) => id === chosenId) ?? null;
  if (chosen !== start) setStart(chosen);
  return startFrom(items, chosen);
}
