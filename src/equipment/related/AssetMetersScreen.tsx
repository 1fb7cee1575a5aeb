import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AssetDetailsMetersQueryDocument } from "#/equipment/related/AssetDetailsMetersQuery.generated";
import { DetailsMeterList } from "#/equipment/related/DetailsMeterList";
import { getLinkedVariables } from "#/equipment/shared/details/LinkedList";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.asset.details.meters"] & ComponentProps;

const useMore = makeMoreFactory(AssetDetailsMetersQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "asset",
  "meters",
);

export function AssetMetersScreen({ componentId, assetId }: Props) {
  const search = useSearchBarProvider({ componentId });
  const request = useMore(
    useZLQuery(AssetDetailsMetersQueryDocument, {
      variables: getLinkedVariables(assetId, search.debouncedQuery),
      fetchPolicy: "cache-first",
    }),
  );
  return (
    <DetailsMeterList
      componentId={componentId}
      search={search}
      request={request}
      getRows={({ asset }) => asset?.meters?.data}
    />
  );
}
