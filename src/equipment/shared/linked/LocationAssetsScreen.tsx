import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { AssetListView } from "#/equipment/shared/lists/AssetListView";
import { useAssetListQuery } from "#/equipment/shared/lists/useAssetListQuery";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = PropsOf<"screens.location.details.assets">;

export function LocationAssetsScreen({ componentId, locationId }: Props) {
  const { query, debouncedQuery, renderSearchBar } = useSearchBarProvider({ componentId });
  const { assets, onFetchMore, ...request } = useAssetListQuery({
    filters: { searchQuery: debouncedQuery, locationId },
    pagination: { cursor: "", limit: ZL_PAGINATION_LIMIT.BIG },
    shouldFetchChildrenCount: false,
  });
  return (
    <>
      {renderSearchBar()}
      <StandardQueryHandlerContainer componentId={componentId} {...request}>
        {() =>
          assets && (
            <AssetListView
              assets={assets}
              query={query}
              onFetchMore={onFetchMore}
              onOpen={(layout) => void navigation.push(componentId, layout)}
            />
          )
        }
      </StandardQueryHandlerContainer>
    </>
  );
}
