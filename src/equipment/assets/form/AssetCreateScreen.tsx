import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { assetForm } from "#/data/store/assetForm";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { AssetFormContainer } from "#/equipment/assets/form/AssetFormContainer";
import { useCreateAsset } from "#/equipment/shared/changes/useCreateAsset";
import { EMPTY_ASSET } from "#/equipment/form/emptyForms";
import { finishCreate } from "#/equipment/form/finishCreate";
import { describeNewAsset, getNewAsset } from "#/equipment/form/inputs";
import { getAssetDetails } from "#/layouts/assets";
import { getOnboardingAssetCreatedModal } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { useCodeGeneration } from "#/parts/shared/codes/useCodeGeneration";
import { useDraft } from "#/ui/entities/useDraft";

type Props = PropsOf<"screens.asset.create">;

export function AssetCreateScreen({ componentId, onDone, defaultData = {}, formId = NEW_FORM_ID }: Props) {
  const { name, barcode, asset: copied } = defaultData;
  const { saveDraft, onChangeForm, ...draft } = useDraft(assetForm, formId, {
    start: { ...copied, ...(name && { name }), ...(barcode && { barcode, generateNewBarcode: false }) },
    belongsTo: formId === NEW_FORM_ID ? (barcode ?? copied?.location?.id) : undefined,
  });
  const form = useCodeGeneration(draft.form);

  const createAsset = useCreateAsset({ form, onChangeForm });

  async function create() {
    const input = {
      asset: getNewAsset(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const saved = await saveDraft(runSingleMutation(createAsset(input), { requires: "asset" }));
    if (!saved) return;
    Analytics.trackMutation("asset.create", describeNewAsset(input.asset));

    const { asset, successInstanceModalActions: actions } = saved;
    if (!asset) return;
    await finishCreate(componentId, {
      onDone: onDone && (() => onDone(asset)),
      details: getAssetDetails(asset.id),
      nextSteps: actions?.length
        ? getOnboardingAssetCreatedModal({
            actions,
            assetId: asset.id,
            initialLocationId: asset.location?.id,
          })
        : undefined,
    });
  }

  return (
    <AssetFormContainer
      componentId={componentId}
      form={form}
      defaultForm={EMPTY_ASSET}
      canHaveParent
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}
