import { useState } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationCreateSheetContainer } from "#/equipment/changes/LocationCreateSheetContainer";
import { LocationChildrenListQueryDocument } from "#/equipment/related/children/LocationChildrenListQuery.generated";
import { LocationMoreChildrenQueryDocument } from "#/equipment/related/children/LocationMoreChildrenQuery.generated";
import { EntityChildrenList } from "#/equipment/related/children/EntityChildrenList";
import { getLocationDetails } from "#/layouts/locations";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.location.details.children"] & ComponentProps;

const useMore = makeMoreFactory(LocationMoreChildrenQueryDocument, ZL_PAGINATION_LIMIT.HUGE)(
  "location",
  "children",
);

export function LocationChildrenScreen({ componentId, locationId }: Props) {
  const [showCreate, setShowCreate] = useState(false);
  const { data, onFetchMore, ...query } = useMore(
    useZLQuery(LocationChildrenListQueryDocument, {
      variables: { id: locationId, pagination: { limit: ZL_PAGINATION_LIMIT.BIG } },
      fetchPolicy: "cache-and-network",
    }),
  );
  const location = data?.location;
  return (
    <>
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          location?.children && (
            <EntityChildrenList
              type="location"
              parent={location}
              rows={location.children.data ?? []}
              onNavigateToDetails={(id) => void navigation.push(componentId, getLocationDetails(id))}
              onCreate={() => setShowCreate(true)}
              onShowMore={onFetchMore}
              onRefetch={query.refetch}
            />
          )
        }
      </StandardQueryHandlerContainer>
      <LocationCreateSheetContainer
        componentId={componentId}
        show={showCreate}
        parentId={locationId}
        onClose={() => setShowCreate(false)}
        onRefetchParentQuery={query.refetch}
      />
    </>
  );
}
