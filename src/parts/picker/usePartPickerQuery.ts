import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IPartSortableColumn, ISortDirection } from "#/data/schema.generated";
import { PartPickerQueryDocument } from "#/parts/picker/PartPickerQuery.generated";

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
const useMoreParts = makeMoreFactory(PartPickerQueryDocument, limit)("me", "organization", "parts");

/** By name; with an asset, its parts come first. */
export function usePartPickerQuery(searchQuery: string, assetId?: number | null) {
  const sorter = assetId
    ? { column: IPartSortableColumn.AssetId, direction: ISortDirection.Desc, value: String(assetId) }
    : { column: IPartSortableColumn.Name, direction: ISortDirection.Asc };
  return useMoreParts(
    useZLQuery(PartPickerQueryDocument, {
      variables: {
        filters: { searchQuery },
        sortBy: { sorters: [sorter] },
        pagination: { limit, cursor: "" },
      },
    }),
  );
}
