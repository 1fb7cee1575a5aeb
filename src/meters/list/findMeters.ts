import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { MeterListQueryDocument } from "#/meters/list/MeterListQuery.generated";

export async function findMeters(name: string | null | undefined, errand: Errand) {
  const { me } = await errand.query(MeterListQueryDocument, {
    filters: { searchQuery: name?.trim() },
    pagination: { limit: PAGE_SIZE },
  });
  return me?.organization?.meters?.data ?? [];
}
