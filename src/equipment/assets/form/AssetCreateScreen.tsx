import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { AssetFormContainer } from "#/equipment/assets/form/AssetFormContainer";
import { useNewAssetForm } from "#/equipment/assets/form/useNewAssetForm";
import { useCreateAssetMutation } from "#/equipment/changes/useCreateAssetMutation";
import { describeNewAsset, getNewAsset } from "#/equipment/form/inputs";
import { showNextSteps } from "#/equipment/form/showNextSteps";
import { getAssetDetails } from "#/layouts/assets";
import { getOnboardingAssetCreatedModal } from "#/layouts/onboarding";
import type { ScreenProps } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.asset.create"] & ComponentProps;

export function AssetCreateScreen({ componentId, onDone, defaultData, fromSuccessInstanceModal }: Props) {
  const createAsset = useCreateAssetMutation();
  const { form = {}, onChangeForm } = useNewAssetForm(defaultData);

  async function create() {
    const input = {
      asset: getNewAsset(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const run = await runSingleMutation(
      componentId,
      "createAsset",
      createAsset({ variables: { input, shouldFetchChildrenCount: false } }),
      { requires: "asset" },
    );
    if (!run.success) return showMutationFailure(run);
    void Analytics.trackMutation("asset.create", describeNewAsset(input.asset));
    await navigation.pop(componentId);

    const { asset, successInstanceModalActions: actions } = run.data;
    if (!asset) return;
    if (onDone) onDone(asset);
    else await navigation.push(HOME_TAB_ID.TAB_ASSETS, getAssetDetails(asset.id));
    if (actions?.length && !fromSuccessInstanceModal)
      showNextSteps(
        getOnboardingAssetCreatedModal({ actions, assetId: asset.id, initialLocationId: asset.location?.id }),
      );
  }

  return (
    <AssetFormContainer
      componentId={componentId}
      form={form}
      canHaveParent
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}
