import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationListView } from "#/equipment/shared/lists/LocationListView";
import type { PropsOf } from "#/layouts/screens";
import { VendorDetailsLocationsQueryDocument } from "#/people/vendors/data/VendorDetailsLocationsQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { SearchableList } from "#/ui/entities/SearchableList";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.vendor.details.locations">;

const useMore = makeMoreFactory(VendorDetailsLocationsQueryDocument, 50)("vendor", "locations");

export function VendorLocationsScreen({ componentId, vendorId }: Props) {
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const variables = { id: vendorId, filters: { searchQuery: debouncedQuery, ensureParents: true } };
  const request = useMore(useZLQuery(VendorDetailsLocationsQueryDocument, { variables }));
  return (
    <SearchableList componentId={componentId} searchBar={renderSearchBar()} request={request}>
      {({ vendor }) =>
        vendor?.locations?.data && (
          <LocationListView
            locations={vendor.locations.data}
            query={query}
            onFetchMore={request.onFetchMore}
            onOpen={(layout) => void navigation.push(componentId, layout)}
          />
        )
      }
    </SearchableList>
  );
}
