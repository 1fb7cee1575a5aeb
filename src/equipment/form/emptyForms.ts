import type { AssetFormValues, EquipmentFormValues } from "#/data/store/assetForm";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";

const EMPTY_FORM: EquipmentFormValues = {
  name: "",
  description: "",
  assignees: [],
  vendors: [],
  clientAttachments: [],
  thumbnailLocalId: null,
  customFieldValues: {},
};

export const EMPTY_ASSET: AssetFormValues = {
  ...EMPTY_FORM,
  location: null,
  parentAsset: null,
  types: [],
  barcode: "",
  generateNewBarcode: false,
};

export const EMPTY_LOCATION: LocationFormValues = { ...EMPTY_FORM, address: "", parent: null };
