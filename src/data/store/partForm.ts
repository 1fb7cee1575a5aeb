import type {
  PickedAsset,
  PickedLocation,
  PickedPartType,
  PickedTeam,
  PickedVendor,
} from "#/data/pickedEntities";
import { createFormSlice } from "#/data/store/createFormSlice";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** What the form of a part shows. Its draft holds only what was changed. */
export interface PartFormValues {
  name: string;
  description: string;
  area: string;
  /** The three numbers as they were typed; the cost in main units. */
  availableQuantity: string;
  minimumQuantity: string;
  unitCost: string;
  types: PickedPartType[];
  location: PickedLocation | null;
  assets: PickedAsset[];
  teams: PickedTeam[];
  vendors: PickedVendor[];
  clientAttachments: ClientAttachment[];
  thumbnailLocalId: string | null;
  /** By the id of their field. */
  customFieldValues: Record<string, string>;
  barcode: string;
  generateNewBarcode: boolean;
}

export const partForm = createFormSlice<PartFormValues>("partForm", "PartForm");
