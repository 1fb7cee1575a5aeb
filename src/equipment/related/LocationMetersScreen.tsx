import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationDetailsMetersQueryDocument } from "#/equipment/related/LocationDetailsMetersQuery.generated";
import { DetailsMeterList } from "#/equipment/related/DetailsMeterList";
import { getLinkedVariables } from "#/equipment/shared/details/LinkedList";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.location.details.meters"] & ComponentProps;

const useMore = makeMoreFactory(LocationDetailsMetersQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "location",
  "meters",
);

export function LocationMetersScreen({ componentId, locationId }: Props) {
  const search = useSearchBarProvider({ componentId });
  const request = useMore(
    useZLQuery(LocationDetailsMetersQueryDocument, {
      variables: getLinkedVariables(locationId, search.debouncedQuery),
      fetchPolicy: "cache-first",
    }),
  );
  return (
    <DetailsMeterList
      componentId={componentId}
      search={search}
      request={request}
      getRows={({ location }) => location?.meters?.data}
    />
  );
}
