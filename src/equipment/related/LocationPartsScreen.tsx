import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationDetailsPartsQueryDocument } from "#/equipment/related/LocationDetailsPartsQuery.generated";
import { DetailsPartList } from "#/equipment/shared/details/DetailsPartList";
import { getLinkedVariables } from "#/equipment/shared/details/LinkedList";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.location.details.parts"] & ComponentProps;

const useMore = makeMoreFactory(LocationDetailsPartsQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "location",
  "parts",
);

export function LocationPartsScreen({ componentId, locationId }: Props) {
  const search = useSearchBarProvider({ componentId });
  const request = useMore(
    useZLQuery(LocationDetailsPartsQueryDocument, {
      variables: getLinkedVariables(locationId, search.debouncedQuery),
      fetchPolicy: "cache-first",
    }),
  );
  return (
    <DetailsPartList
      componentId={componentId}
      search={search}
      request={request}
      getRows={({ location }) => location?.parts?.data}
    />
  );
}
