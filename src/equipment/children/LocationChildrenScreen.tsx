import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { EntityChildrenContainer } from "#/equipment/children/EntityChildrenContainer";
import { LocationChildrenListQueryDocument } from "#/equipment/children/LocationChildrenListQuery.generated";
import { LocationMoreChildrenQueryDocument } from "#/equipment/children/LocationMoreChildrenQuery.generated";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.location.details.children"] & ComponentProps;

const useMore = makeMoreFactory(LocationMoreChildrenQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "location",
  "children",
);

export function LocationChildrenScreen({ componentId, locationId }: Props) {
  const { data, ...request } = useMore(
    useZLQuery(LocationChildrenListQueryDocument, {
      variables: { id: locationId, pagination: { limit: ZL_PAGINATION_LIMIT.BIG } },
    }),
  );
  return (
    <EntityChildrenContainer
      componentId={componentId}
      kind="location"
      parentId={locationId}
      parent={data?.location}
      request={request}
    />
  );
}
