import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { DetailsPartList } from "#/equipment/shared/details/DetailsPartList";
import { getLinkedVariables } from "#/equipment/shared/details/LinkedList";
import type { ScreenProps } from "#/layouts/screens";
import { VendorDetailsPartsQueryDocument } from "#/people/vendors/linked/VendorDetailsPartsQuery.generated";
import type { ComponentProps } from "#/platform/navigation/types";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

type Props = ScreenProps["screens.vendor.details.parts"] & ComponentProps;

const useMore = makeMoreFactory(VendorDetailsPartsQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "vendor",
  "parts",
);

export function VendorPartsScreen({ componentId, vendorId }: Props) {
  const search = useSearchBarProvider({ componentId });
  const request = useMore(
    useZLQuery(VendorDetailsPartsQueryDocument, {
      variables: getLinkedVariables(vendorId, search.debouncedQuery),
      fetchPolicy: "cache-first",
    }),
  );
  return (
    <DetailsPartList
      componentId={componentId}
      search={search}
      request={request}
      getRows={({ vendor }) => vendor?.parts?.data}
    />
  );
}
