import { useCanCreate } from "#/equipment/shared/equipmentKinds";
import { LocationListView } from "#/equipment/shared/lists/LocationListView";
import { useLocationListQuery } from "#/equipment/shared/lists/useLocationListQuery";
import { getTabVariables } from "#/equipment/tab/getTabVariables";
import { getCreateLocation } from "#/layouts/locations";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  query: string;
}

export function LocationListContainer({ componentId, query }: Props) {
  const canCreate = useCanCreate("location");
  const { locations, onFetchMore, ...request } = useLocationListQuery(getTabVariables(query));
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...request}>
      {() =>
        locations && (
          <LocationListView
            locations={locations}
            query={query}
            footer={<FloatingCreateButton.BottomSpacer />}
            onFetchMore={onFetchMore}
            onOpen={open}
            onCreate={canCreate ? () => open(getCreateLocation()) : undefined}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
