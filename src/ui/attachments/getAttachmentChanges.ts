import type { AttachmentFields } from "#/ui/attachments/attachmentsOfForm";
import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";

/** What an edit sends of a draft's files and picture. Nothing where they weren't touched. */
export function getAttachmentChanges({ clientAttachments, thumbnailLocalId }: Partial<AttachmentFields>) {
  if (!clientAttachments) return {};
  const { newAttachments, newThumbnail } = getThumbnailAndAttachmentsForEdit(
    clientAttachments,
    thumbnailLocalId,
  );
  return {
    attachments: newAttachments,
    thumbnail: newThumbnail,
    ...(newThumbnail === null && { thumbnailId: null }),
  };
}
