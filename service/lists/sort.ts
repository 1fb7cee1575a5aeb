export type SortKey = string | number | boolean | null;

export interface Sorter {
  column: string;
  direction: "ASC" | "DESC";
}

/** Rows in the order of the first column, ties by the next. Rows without a value come last in both directions. */
export function sort<Row>(
  rows: readonly Row[],
  sorters: readonly Sorter[],
  keyOf: (row: Row, column: string) => SortKey,
): Row[] {
  const decorated = rows.map((row) => ({ row, keys: sorters.map(({ column }) => keyOf(row, column)) }));
  const signs = sorters.map(({ direction }) => (direction === "DESC" ? -1 : 1));
  decorated.sort((a, b) => {
    for (const [index, sign] of signs.entries()) {
      const left = a.keys[index] ?? null;
      const right = b.keys[index] ?? null;
      if (left === right) continue;
      if (left === null) return 1;
      if (right === null) return -1;
      return left < right ? -sign : sign;
    }
    return 0;
  });
  return decorated.map(({ row }) => row);
}

/** Of rows from the same moment the one that was made last comes first. */
export function newestFirst<Row extends { readonly id: number }>(
  rows: readonly Row[],
  timeOf: (row: Row) => string,
): Row[] {
  const sorters = [
    { column: "TIME", direction: "DESC" },
    { column: "ID", direction: "DESC" },
  ] as const;
  return sort(rows, sorters, (row, column) => (column === "ID" ? row.id : timeOf(row)));
}

/** Names compare without regard to case and accents. */
export const nameKey = (name: string): string => name.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

export function byName<Row extends { readonly name: string }>(rows: readonly Row[]): Row[] {
  return sort(rows, [{ column: "NAME", direction: "ASC" }], ({ name }) => nameKey(name));
}

export const contains = (text: string, part: string | null | undefined): boolean =>
  !part || nameKey(text).includes(nameKey(part.trim()));
