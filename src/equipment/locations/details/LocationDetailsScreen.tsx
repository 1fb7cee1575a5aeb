import { LocationDetailsContainer } from "#/equipment/locations/details/LocationDetailsContainer";
import { useLocationDetailsQuery } from "#/equipment/shared/data/useLocationDetailsQuery";
import type { PropsOf } from "#/layouts/screens";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function LocationDetailsScreen({ componentId, locationId }: PropsOf<"screens.location.details">) {
  const { data, onFetchMoreWorkOrders, ...query } = useLocationDetailsQuery(locationId);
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
