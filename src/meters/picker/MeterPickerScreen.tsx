import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IMeterSortableColumn, ISortDirection } from "#/data/schema.generated";
import type { PropsOf } from "#/layouts/screens";
import { MeterPickerQueryDocument } from "#/meters/picker/MeterPickerQuery.generated";
import { MeterPickerView } from "#/meters/picker/MeterPickerView";
import { navigation } from "#/platform/navigation/navigation";
import { SearchableList } from "#/ui/entities/SearchableList";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.meter.picker">;

const limit = DEFAULT_PAGINATION_LIMIT_FETCH_MORE;
const useMoreMeters = makeMoreFactory(MeterPickerQueryDocument, limit)("me", "organization", "meters");

/** Puts the asset's meters first, or else the location's. */
function getSortBy({ assetId, locationId }: NonNullable<Props["selectedEntityIds"]>) {
  const id = assetId ?? locationId;
  if (!id) return undefined;
  const column = assetId ? IMeterSortableColumn.AssetId : IMeterSortableColumn.LocationId;
  return { sorters: [{ column, direction: ISortDirection.Desc, value: String(id) }] };
}

/** Picks one meter: the tap returns it. */
export function MeterPickerScreen({ componentId, types, selectedEntityIds = {}, onPick }: Props) {
  const search = useSearchBarProvider({ componentId });
  const sortBy = getSortBy(selectedEntityIds);
  const request = useMoreMeters(
    useZLQuery(MeterPickerQueryDocument, {
      variables: {
        filters: { searchQuery: search.debouncedQuery, types },
        sortBy,
        pagination: { limit, cursor: "" },
      },
    }),
  );

  return (
    <SearchableList componentId={componentId} searchBar={search.renderSearchBar()} request={request}>
      {({ me }) => {
        const meters = me?.organization?.meters?.data;
        const relevant = meters?.filter((meter) => sortBy && meter.isRelevantToSortableColumn) ?? [];
        return (
          meters && (
            <MeterPickerView
              relevantMeters={relevant}
              otherMeters={meters.filter((meter) => !relevant.includes(meter))}
              searchQuery={search.query}
              onPick={(picked) => onPick(picked, navigation.pop(componentId))}
              onFetchMore={request.onFetchMore}
            />
          )
        );
      }}
    </SearchableList>
  );
}
