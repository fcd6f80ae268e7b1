/** The items of which one of the texts contains what was typed, whatever the case. Blanks alone find everything. */
export function findByText<Item>(
  items: readonly Item[],
  typed: string,
  textsOf: (item: Item) => readonly (string | null)[],
): readonly Item[] {
  const sought = typed.trim().toLowerCase();
  if (!sought) return items;
  return items.filter((item) => textsOf(item).some((text) => text?.toLowerCase().includes(sought)));
}
