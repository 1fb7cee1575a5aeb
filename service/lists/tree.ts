import type { IPaginationInput } from "#/data/schema.generated";
import type { Table } from "../data/Table";
import type { AssetRow, LocationRow } from "../data/rows";
import { isThere } from "../rules/isThere";
import { type Page, page } from "./page";
import { byName, contains } from "./sort";

type Node = AssetRow | LocationRow;

export interface TreeFilters {
  searchQuery?: string | null;
  ensureParents?: boolean | null;
  noChildren?: boolean | null;
  parentIds?: readonly number[] | null;
  ensureLoaded?: readonly number[] | null;
  prioritizeLocationId?: number | null;
  locationId?: number | null;
}

const locationOf = (row: Node) => ("locationId" in row ? row.locationId : null);

/** Assets or locations by name, with what the filters want to have beside the matching ones. */
export function listTree<Row extends Node>(
  table: Table<Row>,
  rows: readonly Row[],
  filters: TreeFilters | null | undefined,
  pagination?: IPaginationInput | null,
): Page<Row> {
  const { searchQuery, parentIds, locationId, prioritizeLocationId, ensureLoaded } = filters ?? {};
  const found = new Set(
    rows.filter(
      (row) =>
        isThere(row) &&
        (contains(row.name, searchQuery) || contains(row.description, searchQuery)) &&
        (!filters?.noChildren || row.parentId === null) &&
        (!parentIds || parentIds.includes(row.parentId ?? 0)) &&
        (!locationId || locationOf(row) === locationId),
    ),
  );
  if (filters?.ensureParents) {
    for (const row of found) {
      const parent = table.get(row.parentId);
      if (parent) found.add(parent);
    }
  }
  const sorted = byName([...found]);
  const isFirst = (row: Row) => locationOf(row) === prioritizeLocationId;
  const ordered = prioritizeLocationId
    ? [...sorted.filter(isFirst), ...sorted.filter((row) => !isFirst(row))]
    : sorted;
  const result = page(ordered, pagination);
  const [first] = rows;
  const missing = table
    .many(ensureLoaded ?? [])
    .filter((row) => row.organizationId === first?.organizationId && !result.data.includes(row));
  return { ...result, data: pagination?.cursor ? result.data : [...result.data, ...missing] };
}
