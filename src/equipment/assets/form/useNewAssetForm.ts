import { useState } from "react";
import { useAssetForm } from "#/data/store/assetForm";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import type { NewAssetDefaults } from "#/layouts/props/equipment";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useDropDraft } from "#/ui/entities/useDropDraft";
import { useDidMount } from "#/ui/hooks/useDidMount";

const openForms = new Set<string>();

/** The id of a draft that no open form uses: a create screen can open on top of another one. */
function findFreeId(): string {
  let id = NEW_FORM_ID;
  for (let number = 2; openForms.has(id); number++) id = `${NEW_FORM_ID}-${number}`;
  return id;
}

/** The draft of a new asset, for as long as its screen is open. */
export function useNewAssetForm({ name, barcode, asset }: NewAssetDefaults = {}) {
  const [id] = useState(findFreeId);
  const draft = useAssetForm(id);
  const { data } = useOrganizationFormQuery();
  useDidMount(() => {
    openForms.add(id);
    // A failed save may have left a draft here. It isn't the asset that was asked for.
    if (name || barcode || asset) draft.onChangeForm(null);
    draft.onChangeForm({
      ...asset,
      ...(name && { name }),
      ...(barcode && { barcode }),
      ...(data?.me?.organization?.barcodeGenerationOptions?.autoGenerate && { generateNewBarcode: true }),
    });
    return () => void openForms.delete(id);
  });
  useDropDraft(() => draft.onChangeForm(null));
  return draft;
}
