import { useState } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ChildCreateSheetContainer } from "#/equipment/shared/changes/ChildCreateSheetContainer";
import { LocationDetailsView } from "#/equipment/locations/details/LocationDetailsView";
import { useArchiveLocationMutation } from "#/equipment/shared/changes/useArchiveLocationMutation";
import { EquipmentTabs } from "#/equipment/shared/sections/EquipmentTabs";
import type { DetailedLocation } from "#/equipment/shared/data/useLocationDetailsQuery";
import { getEditLocation } from "#/layouts/locations";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useNewWorkOrderAction } from "#/ui/entities/useNewWorkOrderAction";

interface Props {
  componentId: string;
  location: DetailedLocation;
  onRefetch: () => Promise<unknown>;
  onFetchMoreWorkOrders?: FetchMore;
}

export function LocationDetailsContainer({ location, onRefetch, ...screen }: Props) {
  const { componentId } = screen;
  const { id, name, parent } = location;
  const [showSubCreate, setShowSubCreate] = useState(false);
  const archiveLocation = useArchiveLocationMutation();
  const archiveAction = useArchiveAction(location, (archive) =>
    runSingleMutation(
      archiveLocation({ variables: { locationId: id, archive, shouldFetchChildrenCount: false } }),
    ),
  );
  const workOrderAction = useNewWorkOrderAction(componentId, () =>
    getCreateWorkOrder({
      defaultData: { location: { __typename: "Location", id, name, parent } },
      onDone: componentId,
    }),
  );
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToFormTemplateEdit"
        canEdit={location.canEdit}
        getEditLayout={() => getEditLocation(id)}
        options={[workOrderAction, location.canArchive && archiveAction]}
      />
      <EquipmentTabs {...screen} entity={location} tutorial="locationTutorial">
        <LocationDetailsView
          location={location}
          onOpen={open}
          onQuickCreateChild={() => setShowSubCreate(true)}
        />
      </EquipmentTabs>
      <ChildCreateSheetContainer
        kind="location"
        show={showSubCreate}
        parentId={id}
        onClose={() => setShowSubCreate(false)}
        onRefetchParentQuery={onRefetch}
      />
    </>
  );
}
