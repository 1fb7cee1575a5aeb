import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { assetForm } from "#/data/store/assetForm";
import { AssetFormContainer } from "#/equipment/assets/form/AssetFormContainer";
import { listEdited } from "#/equipment/shared/changes/cachedEquipment";
import { getAssetUpdate } from "#/equipment/form/inputs";
import { useEditAssetMutation } from "#/equipment/shared/changes/useEditAssetMutation";
import { getAssetDetailsForm } from "#/equipment/form/getDetailsForm";
import { type DetailedAsset, useAssetDetailsQuery } from "#/equipment/shared/data/useAssetDetailsQuery";
import type { PropsOf } from "#/layouts/screens";
import { makeCodeOnce } from "#/parts/shared/codes/makeCodeOnce";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function AssetEditScreen({ componentId, assetId }: PropsOf<"screens.asset.edit">) {
  const { data, ...query } = useAssetDetailsQuery(assetId, "cache-first");
  const editAsset = useEditAssetMutation();
  const { saveDraft, ...draft } = useDraft(assetForm, assetId);
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data, ...query },
    (it) => it.asset && getAssetDetailsForm(it.asset),
  );

  async function save(stored: DetailedAsset) {
    const asset = getAssetUpdate(form);
    // A quick-created asset stays marked until it is saved, so save it even without a change.
    if (!hasChanges(asset) && !stored.quickCreated) return navigation.close(componentId);
    const pending = sendMerged((draft, fresh) =>
      editAsset({
        variables: {
          input: {
            assetId,
            asset: getAssetUpdate(makeCodeOnce(draft, form.base, fresh?.asset?.barcode?.barcode)),
          },
          shouldFetchVendors: !!asset.vendorIds,
        },
        update: (cache, answer) => listEdited(cache, stored, answer.data?.editAsset?.asset),
      }),
    );
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }

  const stored = data?.asset;
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        stored && (
          <AssetFormContainer
            componentId={componentId}
            form={form}
            defaultForm={getAssetDetailsForm(stored)}
            currentAssetId={assetId}
            // If a colleague has given it children since, the person must be able to take the parent back.
            canHaveParent={!stored.childrenCount || !!form.parentAsset}
            onChange={onChangeForm}
            onSubmit={() => save(stored)}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
