type Key = number | string;

/** Rows by key; a row may stand under several. */
export class Index<Row extends { readonly id: number }> {
  readonly #groups = new Map<Key, Map<number, Row>>();

  constructor(readonly keysOf: (row: Row) => readonly Key[]) {}

  get(key: Key): Row[] {
    const group = this.#groups.get(key);
    return group ? [...group.values()] : [];
  }

  count(key: Key): number {
    return this.#groups.get(key)?.size ?? 0;
  }

  add(row: Row): void {
    for (const key of this.keysOf(row)) {
      const group = this.#groups.get(key);
      if (group) group.set(row.id, row);
      else this.#groups.set(key, new Map([[row.id, row]]));
    }
  }

  remove(row: Row): void {
    for (const key of this.keysOf(row)) this.#groups.get(key)?.delete(row.id);
  }

  /** A row that keeps its key keeps its place too. */
  replace(before: Row, after: Row): void {
    const kept = this.keysOf(after);
    for (const key of this.keysOf(before)) if (!kept.includes(key)) this.#groups.get(key)?.delete(before.id);
    this.add(after);
  }
}
