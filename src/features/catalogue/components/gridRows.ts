export const MEDIA_COLUMNS = 3;
export const ALBUM_COLUMNS = 2;

export function chunkItems<Item>(items: readonly Item[], size: number): Item[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, row) =>
    items.slice(row * size, (row + 1) * size),
  );
}

/** Rows of a list that is a grid, each named after its first item. */
export function toGridRows<Item extends { id: string }>(items: readonly Item[], columns: number) {
  return chunkItems(items, columns).map((row) => ({ id: row[0]?.id ?? '', items: row }));
}
