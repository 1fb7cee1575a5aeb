import { useAssetForm } from "#/data/store/assetForm";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import type { NewAssetDefaults } from "#/layouts/props/equipment";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDropDraft } from "#/ui/entities/useDropDraft";
import { useOwnFormId } from "#/ui/entities/useOwnFormId";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** The draft of a new asset, for as long as its screen is open. */
export function useNewAssetForm({ name, barcode, asset }: NewAssetDefaults = {}) {
  const draft = useAssetForm(useOwnFormId(NEW_FORM_ID));
  const { data } = useOrganizationFormQuery();
  useDidMount(() => {
    // A failed save may have left a draft here. It isn't the asset that was asked for.
    if (name || barcode || asset) draft.onChangeForm(null);
    draft.onChangeForm({
      ...asset,
      ...(name && { name }),
      ...(barcode && { barcode }),
      ...(data?.me?.organization?.barcodeGenerationOptions?.autoGenerate && { generateNewBarcode: true }),
    });
  });
  useDropDraft(() => draft.onChangeForm(null));
  return draft;
}
