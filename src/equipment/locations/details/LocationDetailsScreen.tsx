import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { LocationDetailsContainer } from "#/equipment/locations/details/LocationDetailsContainer";
import { useLocationDetailsQuery } from "#/equipment/shared/details/useLocationDetailsQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.location.details"] & ComponentProps;

export function LocationDetailsScreen({ componentId, locationId }: Props) {
  const { data, onFetchMoreWorkOrders, ...query } = useLocationDetailsQuery({
    id: locationId,
    workOrdersPagination: { cursor: "", limit: ZL_PAGINATION_LIMIT.VERY_SMALL },
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.location && (
          <LocationDetailsContainer
            componentId={componentId}
            location={data.location}
            onRefetch={query.refetch}
            onFetchMoreWorkOrders={onFetchMoreWorkOrders}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
