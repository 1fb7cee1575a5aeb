import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetDetailsPartsQueryDocument } from "#/equipment/related/AssetDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/details/DetailsPartList";
import { getLinkedVariables } from "#/equipment/shared/details/LinkedList";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.asset.details.parts"] & ComponentProps;

const useMore = makeMoreFactory(AssetDetailsPartsQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "asset",
  "parts",
);

export function AssetPartsScreen({ componentId, assetId }: Props) {
  const search = useSearchBarProvider({ componentId });
  const request = useMore(
    useZLQuery(AssetDetailsPartsQueryDocument, {
      variables: getLinkedVariables(assetId, search.debouncedQuery),
      fetchPolicy: "cache-first",
    }),
  );
  return (
    <DetailsPartList
      componentId={componentId}
      search={search}
      request={request}
      getRows={({ asset }) => asset?.parts?.data}
    />
  );
}
