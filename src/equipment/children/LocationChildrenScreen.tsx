import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { EntityChildrenContainer } from "#/equipment/children/EntityChildrenContainer";
import { LocationChildrenListQueryDocument } from "#/equipment/children/LocationChildrenListQuery.generated";
import { LocationMoreChildrenQueryDocument } from "#/equipment/children/LocationMoreChildrenQuery.generated";
import type { PropsOf } from "#/layouts/screens";

type Props = PropsOf<"screens.location.details.children">;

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
