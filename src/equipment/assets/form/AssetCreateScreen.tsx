import { createOnce } from "#/data/graphql/late/createOnce";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { assetForm } from "#/data/store/assetForm";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { AssetFormContainer } from "#/equipment/assets/form/AssetFormContainer";
import { useCreateAssetMutation } from "#/equipment/shared/changes/useCreateAssetMutation";
import { EMPTY_ASSET } from "#/equipment/form/emptyForms";
import { finishCreate } from "#/equipment/form/finishCreate";
import { describeNewAsset, getNewAsset } from "#/equipment/form/inputs";
import { AssetListQueryDocument } from "#/equipment/shared/lists/AssetListQuery.generated";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { getAssetDetails } from "#/layouts/assets";
import { getOnboardingAssetCreatedModal } from "#/layouts/onboarding";
import type { ScreenProps } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDraft } from "#/ui/entities/useDraft";

type Props = ScreenProps["screens.asset.create"] & ComponentProps;

export function AssetCreateScreen({ componentId, onDone, defaultData = {} }: Props) {
  const createAsset = useCreateAssetMutation();
  const editAsset = useEditAssetMutation();
  const { name, barcode, asset: copied } = defaultData;
  const { saveDraft, onChangeForm, ...draft } = useDraft(assetForm, NEW_FORM_ID, {
    start: { ...copied, ...(name && { name }), ...(barcode && { barcode }) },
    isPrepared: !!(name || barcode || copied),
  });
  const generation = useOrganizationFormQuery().data?.me?.organization?.barcodeGenerationOptions;
  const form = {
    ...draft.form,
    generateNewBarcode: draft.form.generateNewBarcode ?? generation?.autoGenerate,
  };

  async function create() {
    const input = {
      asset: getNewAsset(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const pending = createOnce({ form, onChangeForm }, input.asset, {
      async findAlike({ name }, errand) {
        const { me } = await errand.query(AssetListQueryDocument, {
          filters: { searchQuery: name },
          pagination: { limit: PAGE_SIZE },
          shouldFetchChildrenCount: false,
        });
        return (me?.organization?.assets?.data ?? []).filter((found) => found.name === name);
      },
      send: () => createAsset({ variables: { input, shouldFetchChildrenCount: false } }),
      async edit({ id: assetId }) {
        const { data } = await editAsset({ variables: { input: { assetId, asset: input.asset } } });
        return data?.editAsset;
      },
      toAnswer: (outcome, asset) => ({ data: { createAsset: { ...outcome, asset } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending, { requires: "asset" }));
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
