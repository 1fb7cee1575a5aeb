import { LocationDetailsContainer } from "#/equipment/locations/details/LocationDetailsContainer";
import { FIRST_WORK_ORDERS } from "#/workorders/shared/rows/workOrderPages";
import { useLocationDetailsQuery } from "#/equipment/shared/details/useLocationDetailsQuery";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = ScreenProps["screens.location.details"] & ComponentProps;

export function LocationDetailsScreen({ componentId, locationId }: Props) {
  const { data, onFetchMoreWorkOrders, ...query } = useLocationDetailsQuery({
    id: locationId,
    workOrdersPagination: FIRST_WORK_ORDERS,
  });
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query} alwaysRefetchOnAppear>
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
