import { Index } from "./Index";

export interface BaseRow {
  readonly id: number;
  readonly organizationId: number;
}

/** One write: a row as it was before (absent for a new one) and as it is now. */
export interface Entry<Row> {
  before: Row | undefined;
  after: Row;
  /** The row is gone: `after` is what it was last. */
  isRemoval?: boolean;
}

/**
 * The rows of one kind of entity. Rows are never changed in place: a write puts a new row in the old one's place and
 * notes both in the journal, from which a refused mutation is undone and everything that follows a change is derived.
 */
export class Table<Row extends BaseRow> {
  readonly #rows = new Map<number, Row>();
  readonly #indexes: Index<Row>[] = [];
  readonly #byOrganization = this.index((row) => [row.organizationId]);
  #journal: Entry<Row>[] = [];

  constructor(readonly typename: string) {}

  /** An index by whatever keys a row has; kept up to date by every write. */
  index(keysOf: (row: Row) => readonly (number | string)[]): Index<Row> {
    const index = new Index(keysOf);
    for (const row of this.#rows.values()) index.add(row);
    this.#indexes.push(index);
    return index;
  }

  get(id: number | null | undefined): Row | undefined {
    return id == null ? undefined : this.#rows.get(id);
  }

  /** The rows with these ids, in their order; ids without a row are left out. */
  many(ids: readonly number[]): Row[] {
    return ids.flatMap((id) => this.#rows.get(id) ?? []);
  }

  of(organizationId: number): Row[] {
    return this.#byOrganization.get(organizationId);
  }

  all(): Iterable<Row> {
    return this.#rows.values();
  }

  write(row: Row): Row {
    this.#journal.push({ before: this.#rows.get(row.id), after: row });
    this.#put(row);
    return row;
  }

  update(row: Row, patch: Partial<Row>): Row {
    return this.write({ ...row, ...patch });
  }

  remove(row: Row): void {
    this.#journal.push({ before: row, after: row, isRemoval: true });
    this.#drop(row);
  }

  get journal(): readonly Entry<Row>[] {
    return this.#journal;
  }

  /** Hands the journal over and starts a new one. */
  take(): Entry<Row>[] {
    const taken = this.#journal;
    this.#journal = [];
    return taken;
  }

  undo(): void {
    for (const { before, after } of this.take().toReversed()) {
      if (before) this.#put(before);
      else this.#drop(after);
    }
  }

  #put(row: Row): void {
    const before = this.#rows.get(row.id);
    this.#rows.set(row.id, row);
    for (const index of this.#indexes) {
      if (before) index.replace(before, row);
      else index.add(row);
    }
  }

  #drop(row: Row): void {
    this.#rows.delete(row.id);
    for (const index of this.#indexes) index.remove(row);
  }
}
