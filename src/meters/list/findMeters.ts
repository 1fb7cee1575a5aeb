import type { Errand } from "#/data/graphql/Errand";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { IMeterSortableColumn, ISortDirection } from "#/data/schema.generated";
import { MeterPickerQueryDocument } from "#/meters/picker/MeterPickerQuery.generated";

/** The newest ones whose name has these words: each machine may have its "Hours". */
export async function findMeters(name: string | null | undefined, errand: Errand) {
  const { me } = await errand.query(MeterPickerQueryDocument, {
    filters: { searchQuery: name?.trim() },
    sortBy: { sorters: [{ column: IMeterSortableColumn.CreatedAt, direction: ISortDirection.Desc }] },
    pagination: { limit: ZL_PAGINATION_LIMIT.SMALL },
  });
  return me?.organization?.meters?.data ?? [];
}
