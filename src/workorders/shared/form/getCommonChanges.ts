import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";

type Draft = Pick<
  WorkOrderFormDraft,
  "title" | "description" | "priority" | "location" | "asset" | "clientAttachments" | "thumbnailLocalId"
>;

/** What an edit sends of the fields that work orders and requests share. Untouched ones are undefined. */
export function getCommonChanges({ title, description, priority, location, asset, ...files }: Draft) {
  const { newAttachments, newThumbnail } = getThumbnailAndAttachmentsForEdit(
    files.clientAttachments,
    files.thumbnailLocalId,
  );
  return {
    title,
    description,
    priority,
    locationId: location && location.id,
    assetId: asset && asset.id,
    attachments: newAttachments,
    thumbnail: newThumbnail,
    thumbnailId: newThumbnail === null ? null : undefined,
  };
}
