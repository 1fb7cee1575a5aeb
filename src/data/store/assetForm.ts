import type {
  Assignee,
  PickedAsset,
  PickedAssetType,
  PickedLocation,
  PickedVendor,
} from "#/data/pickedEntities";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** What the forms of assets and of locations have alike. */
export interface EquipmentFormValues {
  name: string;
  description: string;
  /** The teams in charge. */
  assignees: Assignee[];
  /** Absent where they couldn't be read. */
  vendors?: PickedVendor[];
  clientAttachments: ClientAttachment[];
  thumbnailLocalId: string | null;
  /** By the id of their field. */
  customFieldValues: Record<string, string>;
}

/** A draft holds only those that were touched. */
export interface AssetFormValues extends EquipmentFormValues {
  location: PickedLocation | null;
  parentAsset: PickedAsset | null;
  types: PickedAssetType[];
  barcode: string;
  generateNewBarcode: boolean;
}

export const assetForm = createFormSlice<AssetFormValues>("assetForm", "AssetForm");
