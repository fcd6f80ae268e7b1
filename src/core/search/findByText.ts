/**
 * A text as it is compared: the case doesn't matter, nor whether an å is one character or an a with a ring, as in the names
 * of files from a Mac. A Turkish İ becomes two characters in lower case, of which one stays.
 */
export const comparable = (text: string): string => text.normalize().toLowerCase().replaceAll('i\u0307', 'i');

/** The items of which one of the texts contains what was typed. Blanks alone find everything. */
export function findByText<Item>(
  items: readonly Item[],
  typed: string,
  textsOf: (item: Item) => readonly (string | null)[],
): readonly Item[] {
  const sought = comparable(typed.trim());
  if (!sought) return items;
  return items.filter((item) => textsOf(item).some((text) => text && comparable(text).includes(sought)));
}
