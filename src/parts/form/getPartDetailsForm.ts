import { toPickedTeam } from "#/data/pickedEntities";
import type { PartFormValues } from "#/data/store/partForm";
import { showNumber } from "#/i18n/numbers";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";

export const EMPTY_PART_FORM: PartFormValues = {
  name: "",
  description: "",
  area: "",
  availableQuantity: "",
  minimumQuantity: "",
  unitCost: "",
  types: [],
  location: null,
  assets: [],
  teams: [],
  vendors: [],
  clientAttachments: [],
  thumbnailLocalId: null,
  customFieldValues: {},
  barcode: "",
  generateNewBarcode: false,
};

/** The values with which an edit of the part starts, and a copy. */
export const getPartDetailsForm = (part: IPartDetailsFragment): PartFormValues => ({
  name: part.name,
  description: part.description?.text ?? "",
  area: part.area ?? "",
  availableQuantity: showNumber(part.availableQuantity),
  minimumQuantity: showNumber(part.minimumQuantity),
  unitCost: part.unitCost ? showNumber((part.unitCost / 100).toFixed(2)) : "",
  types: part.types,
  location: part.location ?? null,
  assets: part.assets,
  teams: part.teams.map(toPickedTeam),
  vendors: part.vendors,
  ...getThumbnailLocalIdAndClientAttachmentsForEdit(part),
  customFieldValues: Object.fromEntries(
    part.customFieldValues.map(({ partFieldId, value }) => [partFieldId, value ?? ""]),
  ),
  barcode: part.sku?.sku ?? "",
  generateNewBarcode: false,
});
