import type { PartFormValues } from "#/data/store/partForm";
import { readCents } from "#/i18n/money";
import { readCount } from "#/i18n/numbers";
import { getThumbnailAndAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { getAttachmentChanges } from "#/ui/attachments/getAttachmentChanges";

type Draft = Partial<PartFormValues>;

const getIds = (entities?: readonly { id: number }[]) => entities?.map(({ id }) => id);

/** Undefined if the field wasn't touched, null if it was emptied. The form has already refused what isn't a number. */
function readChange(text: string | undefined, read: (text: string) => number | undefined) {
  if (text === undefined) return undefined;
  return text.trim() === "" ? null : read(text);
}

/** What a create and an edit send in the same way. */
const getCommonInput = (draft: Draft) => ({
  name: draft.name,
  description: draft.description,
  area: draft.area,
  generateNewBarcode: draft.generateNewBarcode,
  barcode: draft.generateNewBarcode ? undefined : draft.barcode,
  assetIds: getIds(draft.assets),
  teamIds: getIds(draft.teams),
  typeIds: getIds(draft.types),
  vendorIds: getIds(draft.vendors),
  customFieldValues:
    draft.customFieldValues &&
    Object.entries(draft.customFieldValues).map(([id, value]) => ({ partFieldId: Number(id), value })),
});

export function getCreateObject(draft: Draft) {
  const common = getCommonInput(draft);
  const { clientAttachments = [], thumbnailLocalId } = draft;
  return {
    ...common,
    ...getThumbnailAndAttachmentsForCreate({ clientAttachments, thumbnailLocalId }),
    barcode: common.barcode || undefined,
    teamIds: common.teamIds ?? [],
    locationId: draft.location?.id,
    availableQuantity: readChange(draft.availableQuantity, readCount) ?? undefined,
    minimumQuantity: readChange(draft.minimumQuantity, readCount) ?? undefined,
    unitCost: readChange(draft.unitCost, readCents) ?? 0,
    customFieldValues: common.customFieldValues?.filter(({ value }) => value !== ""),
  };
}

/** Only what was changed; null clears a field. */
export const getUpdateObject = (draft: Draft) => ({
  ...getCommonInput(draft),
  ...getAttachmentChanges(draft),
  locationId: draft.location && draft.location.id,
  availableQuantity: readChange(draft.availableQuantity, readCount),
  minimumQuantity: readChange(draft.minimumQuantity, readCount),
  unitCost: readChange(draft.unitCost, readCents),
});
