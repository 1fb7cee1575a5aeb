import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetListView } from "#/equipment/shared/lists/AssetListView";
import type { PropsOf } from "#/layouts/screens";
import { VendorDetailsAssetsQueryDocument } from "#/people/vendors/data/VendorDetailsAssetsQuery.generated";
import { navigation } from "#/platform/navigation/navigation";
import { SearchableList } from "#/ui/entities/SearchableList";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

const useMore = makeMoreFactory(VendorDetailsAssetsQueryDocument, 50)("vendor", "assets");

export function VendorAssetsScreen({ componentId, vendorId }: PropsOf<"screens.vendor.details.assets">) {
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const variables = { id: vendorId, filters: { searchQuery: debouncedQuery, ensureParents: true } };
  const request = useMore(useZLQuery(VendorDetailsAssetsQueryDocument, { variables }));
  return (
    <SearchableList componentId={componentId} searchBar={renderSearchBar()} request={request}>
      {({ vendor }) =>
        vendor?.assets?.data && (
          <AssetListView
            assets={vendor.assets.data}
            query={query}
            onFetchMore={request.onFetchMore}
            onOpen={(layout) => void navigation.push(componentId, layout)}
          />
        )
      }
    </SearchableList>
  );
}
