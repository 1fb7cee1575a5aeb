import type { IPaginationInput } from "#/data/schema.generated";

export interface Page<Row> {
  cursor: string | null;
  hasMore: boolean;
  data: Row[];
}

/**
 * A page of a sorted list; without a limit, all of it. The cursor names the last row given and its place: when rows
 * have come or gone meanwhile, the next page still goes on after that row.
 */
export function page<Row extends { readonly id: number }>(
  rows: readonly Row[],
  pagination?: IPaginationInput | null,
): Page<Row> {
  const start = placeAfter(rows, pagination?.cursor);
  const limit = pagination?.limit ?? Number.POSITIVE_INFINITY;
  const end = Math.min(start + Math.max(limit, 0), rows.length);
  const last = rows[end - 1];
  return {
    cursor: last ? `${end}.${last.id}` : null,
    hasMore: end < rows.length,
    data: rows.slice(start, end),
  };
}

function placeAfter(rows: readonly { readonly id: number }[], cursor: string | null | undefined): number {
  const [place = 0, id = 0] = (cursor ?? "").split(".").map(Number);
  if (!Number.isInteger(place) || place <= 0) return 0;
  if (rows[place - 1]?.id === id) return place;
  const moved = rows.findIndex((row) => row.id === id);
  return moved === -1 ? Math.min(place, rows.length) : moved + 1;
}
