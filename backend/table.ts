/** Rows by id, in the order in which they were added. */
export class Table<Row extends { id: string }> implements Iterable<Row> {
  readonly #rows = new Map<string, Row>();

  constructor(rows: Iterable<Row> = []) {
    for (const row of rows) this.add(row);
  }

  get size(): number {
    return this.#rows.size;
  }

  add(row: Row): Row {
    if (this.#rows.has(row.id)) throw new Error(`There is a row with the id ${row.id} already`);
    this.#rows.set(row.id, row);
    return row;
  }

  get(id: string): Row | null {
    return this.#rows.get(id) ?? null;
  }

  delete(id: string) {
    this.#rows.delete(id);
  }

  find(matches: (row: Row) => boolean): Row | null {
    for (const row of this) if (matches(row)) return row;
    return null;
  }

  filter(matches: (row: Row) => boolean): Row[] {
    return Array.from(this).filter(matches);
  }

  [Symbol.iterator](): Iterator<Row> {
    return this.#rows.values();
  }
}
