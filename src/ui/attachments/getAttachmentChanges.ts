import { getThumbnailAndAttachmentsForEdit } from "#/ui/attachments/attachmentsForMutation";
import type { AttachmentFields } from "#/ui/attachments/attachmentsOfForm";

/** What an edit sends about the files and the thumbnail. Nothing if the person hasn't changed them. */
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
