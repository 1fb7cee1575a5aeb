import type { IPaginationInput } from "#/data/schema.generated";
import { type Page, page } from "./page";
import { nameKey, sort, type SortKey, type Sorter } from "./sort";

interface ListArgs {
  /** One with a value puts first what has to do with the thing that has this id. */
  sortBy?: { sorters?: readonly (Sorter & { value?: string | null })[] | null } | null;
  pagination?: IPaginationInput | null;
}

/** What rows can be sorted by, beside their name. */
export interface Columns<Row> {
  keys: Record<string, (row: Row) => SortKey>;
  /** The ids of the things that a row has to do with. */
  relations: Record<string, (row: Row) => readonly (number | null)[]>;
}

/** A page by the sorters, then by name. Where the first one names a thing, each row says whether it belongs to it. */
export function pageByRelation<Row extends { readonly id: number; readonly name: string }>(
  rows: readonly Row[],
  { sortBy, pagination }: ListArgs,
  { keys, relations }: Columns<Row>,
): Page<Row & { isRelevantToSortableColumn?: boolean }> {
  const sorters = sortBy?.sorters ?? [];
  const tests = sorters.map(({ column, value }) => {
    const idsOf = relations[column];
    return value && idsOf ? (row: Row) => idsOf(row).includes(Number(value)) : undefined;
  });
  const testOf = new Map(sorters.map(({ column }, index) => [column, tests[index]]));
  const byName = { column: "NAME", direction: "ASC" } as const;
  const sorted = sort(rows, [...sorters, byName], (row, column) =>
    column === "NAME" ? nameKey(row.name) : (testOf.get(column)?.(row) ?? keys[column]?.(row) ?? null),
  );
  const result = page(sorted, pagination);
  const [isRelevant] = tests;
  if (!isRelevant) return result;
  return {
    ...result,
    data: result.data.map((row) => ({ ...row, isRelevantToSortableColumn: isRelevant(row) })),
  };
}
