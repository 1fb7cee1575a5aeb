import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { Assignee, PickedVendor } from "#/data/pickedEntities";
import { useEditLocationMutation } from "#/equipment/shared/changes/useEditLocationMutation";
import {
  type DetailedLocation,
  useLocationDetailsQuery,
} from "#/equipment/shared/data/useLocationDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateLocation } from "#/layouts/locations";
import type { PropsOf } from "#/layouts/screens";
import { getVendorListMultiPicker } from "#/layouts/vendors";
import type { ActionItem } from "#/onboarding/tutorials/OnboardingActionItem";
import { getOfferedRows } from "#/onboarding/tutorials/success/getOfferedRows";
import { SuccessInstanceList } from "#/onboarding/tutorials/success/SuccessInstanceList";
import { useEquipmentRows } from "#/onboarding/tutorials/success/useEquipmentRows";
import {
  TutorialStepsNativeSuccessInstanceModal,
  useSuccessModal,
} from "#/onboarding/tutorials/success/useSuccessModal";
import { WhenLoaded } from "#/onboarding/tutorials/success/WhenLoaded";
import { Analytics } from "#/outside/Analytics";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";

type Props = PropsOf<"modals.onboardinglocationcreated">;

interface Picks {
  assignees: Assignee[];
  vendors: PickedVendor[];
}

export function LocationSuccessModal(props: Props) {
  const { data, loading, refetch } = useLocationDetailsQuery(props.locationId);
  return (
    <WhenLoaded componentId={props.componentId} entity={data?.location} loading={loading}>
      {(location) => <NextSteps {...props} location={location} refetch={refetch} />}
    </WhenLoaded>
  );
}

interface NextStepsProps extends Props {
  location: DetailedLocation;
  refetch: () => Promise<unknown>;
}

function NextSteps({ componentId, actions, location, refetch }: NextStepsProps) {
  const { t, labels } = useTexts();
  const editLocation = useEditLocationMutation();

  function send({ assignees, vendors = [] }: Partial<Picks>) {
    const changes = assignees
      ? { teamIds: splitAssigneeIds(assignees).teamIds }
      : { vendorIds: vendors.map(({ id }) => id) };
    const pending = editLocation({
      variables: { shouldFetchVendors: true, input: { locationId: location.id, location: changes } },
    });
    return runSingleMutation(pending, {
      onSuccess: () =>
        Analytics.trackMutation("location.edit", {
          fromSuccessInstanceModal: true,
          hasAssignees: !!assignees,
          hasVendors: vendors.length > 0,
        }),
    });
  }

  const { unsaved, save, goTo, close, dismiss } = useSuccessModal<Picks>({
    componentId,
    name: "LocationSuccessModal",
    skipStep: TutorialStepsNativeSuccessInstanceModal.LocationSkip,
    send,
  });
  const { teamsRow, workOrderRow } = useEquipmentRows({
    goTo,
    entity: location,
    pickedTeams: unsaved.assignees,
    defaultData: { location },
    onPickTeams: (assignees) => save({ assignees }),
    refetch,
  });

  const savedVendors = location.vendors?.data ?? [];
  const vendorsRow: ActionItem = {
    id: "SetVendors",
    label: t("onboarding::onboardingLocation.linkToVendor", labels),
    isComplete: savedVendors.length > 0,
    onPress: goTo("goToVendorPicker", () =>
      getVendorListMultiPicker({
        backButton: " ",
        canClearSelection: true,
        pickedValues: unsaved.vendors ?? savedVendors,
        onPick: (vendors) => save({ vendors }),
      }),
    ),
  };
  const rows = getOfferedRows([teamsRow, vendorsRow, workOrderRow], actions);

  return (
    <SuccessInstanceList
      entityName={location.name}
      rows={rows}
      completedMessage={t("onboarding::onboardingLocation.gotAnotherLocation", labels)}
      completedRows={[
        {
          id: "createLocation",
          label: t("locations::createNewLocation", labels),
          onPress: goTo("goToCreateLocation", () => getCreateLocation({ onDone: () => void close() })),
        },
      ]}
      onDismiss={() => dismiss(rows)}
    />
  );
}
