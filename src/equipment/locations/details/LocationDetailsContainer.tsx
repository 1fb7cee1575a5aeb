import { useState } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { LocationDetailsView } from "#/equipment/locations/details/LocationDetailsView";
import { LocationCreateSheetContainer } from "#/equipment/changes/LocationCreateSheetContainer";
import { useArchiveLocationMutation } from "#/equipment/changes/useArchiveLocationMutation";
import { EquipmentTabs } from "#/equipment/details/EquipmentTabs";
import type { DetailedLocation } from "#/equipment/shared/details/useLocationDetailsQuery";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getEditLocation } from "#/layouts/locations";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";

interface Props {
  componentId: string;
  location: DetailedLocation;
  onRefetch: () => Promise<unknown>;
  onFetchMoreWorkOrders?: FetchMore;
}

export function LocationDetailsContainer({ location, ...screen }: Props) {
  const { componentId, onRefetch } = screen;
  const { id, name } = location;
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const permissions = useOrganizationPermissions();
  const [showSubCreate, setShowSubCreate] = useState(false);
  const archiveLocation = useArchiveLocationMutation();
  const archiveAction = useArchiveAction(location, (archive) =>
    runSingleMutation(
      "LocationDetailsContainerInternal",
      "handleArchive",
      archiveLocation({ variables: { locationId: id, archive, shouldFetchChildrenCount: false } }),
    ),
  );
  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToFormTemplateEdit"
        canEdit={location.canEdit}
        getEditLayout={() => getEditLocation(id)}
        options={[
          permissions.workOrders?.create && {
            text: t("workOrders::actions.useInNewWorkOrder", labels),
            onPress: () =>
              open(
                getCreateWorkOrder({
                  defaultData: { location: { __typename: "Location", id, name } },
                  onDone: componentId,
                }),
              ),
          },
          location.canArchive && archiveAction,
        ]}
      />
      <EquipmentTabs {...screen} entity={location} tutorial="locationTutorial">
        <LocationDetailsView
          location={location}
          onOpen={open}
          onQuickCreateChild={() => setShowSubCreate(true)}
        />
      </EquipmentTabs>
      <LocationCreateSheetContainer
        componentId={componentId}
        show={showSubCreate}
        parentId={id}
        onClose={() => setShowSubCreate(false)}
        onRefetchParentQuery={onRefetch}
      />
    </>
  );
}
