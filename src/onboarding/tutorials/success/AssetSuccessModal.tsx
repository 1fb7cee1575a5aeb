import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { Assignee, PickedLocation } from "#/data/pickedEntities";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { type DetailedAsset, useAssetDetailsQuery } from "#/equipment/shared/data/useAssetDetailsQuery";
import { useTexts } from "#/i18n/entityLabels";
import { getCreateAsset } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import type { PropsOf } from "#/layouts/screens";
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

type Props = PropsOf<"modals.onboardingassetcreated">;

interface Picks {
  assignees: Assignee[];
  location: PickedLocation | null;
}

export function AssetSuccessModal(props: Props) {
  const { data, loading, refetch } = useAssetDetailsQuery(props.assetId);
  return (
    <WhenLoaded componentId={props.componentId} entity={data?.asset} loading={loading}>
      {(asset) => <NextSteps {...props} asset={asset} refetch={refetch} />}
    </WhenLoaded>
  );
}

interface NextStepsProps extends Props {
  asset: DetailedAsset;
  refetch: () => Promise<unknown>;
}

function NextSteps({ componentId, actions, initialLocationId, asset, refetch }: NextStepsProps) {
  const { t, labels } = useTexts();
  const editAsset = useEditAssetMutation();

  function send({ assignees, location }: Partial<Picks>) {
    const changes = assignees
      ? { teamIds: splitAssigneeIds(assignees).teamIds }
      : { locationId: location?.id ?? null };
    const pending = editAsset({ variables: { input: { assetId: asset.id, asset: changes } } });
    return runSingleMutation(pending, {
      onSuccess: () =>
        Analytics.trackMutation("asset.edit", {
          fromSuccessInstanceModal: true,
          hasLocation: !!location,
          hasAssignees: !!assignees,
        }),
    });
  }

  const { unsaved, save, goTo, close, dismiss } = useSuccessModal<Picks>({
    componentId,
    name: "AssetSuccessModal",
    skipStep: TutorialStepsNativeSuccessInstanceModal.AssetSkip,
    send,
  });
  const { teamsRow, workOrderRow } = useEquipmentRows({
    goTo,
    entity: asset,
    pickedTeams: unsaved.assignees,
    defaultData: { asset },
    onPickTeams: (assignees) => save({ assignees }),
    refetch,
  });

  const { location = asset.location } = unsaved;
  const locationRow: ActionItem = {
    id: "SetLocation",
    label: t("locations::selectLocation", labels),
    isComplete: asset.location?.id !== initialLocationId,
    onPress: goTo("goToLocationPicker", () =>
      getLocationListPicker({
        backButton: " ",
        backToComponentId: componentId,
        singleOnly: true,
        pickedValues: location ? [location] : [],
        onPick: ([picked = null]) => save({ location: picked }),
      }),
    ),
  };
  const rows = getOfferedRows([teamsRow, locationRow, workOrderRow], actions);

  return (
    <SuccessInstanceList
      entityName={asset.name}
      rows={rows}
      completedMessage={t("onboarding::onboardingAsset.gotAnotherAsset", labels)}
      completedRows={[
        {
          id: "createAsset",
          label: t("assets::actions.createNewAsset", labels),
          onPress: goTo("goToCreateAsset", () => getCreateAsset({ onDone: () => void close() })),
        },
      ]}
      onDismiss={() => dismiss(rows)}
    />
  );
}
