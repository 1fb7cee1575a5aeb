import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { isImageMime } from "#/data/upload/mimeTypes";
import { transformServerAttachmentToClientAttachment } from "#/ui/attachments/clientAttachments";

export interface AttachmentFields {
  clientAttachments: ClientAttachment[];
  /** The record that was chosen as the entity's thumbnail. */
  thumbnailLocalId: string | null;
}

type Changes = { [Field in keyof AttachmentFields]?: AttachmentFields[Field] | null };

interface EntityWithAttachments {
  attachments?: (IAttachmentFragment | null)[] | null;
  thumbnail?: { id: number } | null;
}

/** The values that an edit form starts with. */
export function getThumbnailLocalIdAndClientAttachmentsForEdit({
  attachments,
  thumbnail,
}: EntityWithAttachments): AttachmentFields {
  const clientAttachments = (attachments ?? []).flatMap((attachment) =>
    attachment ? transformServerAttachmentToClientAttachment(attachment) : [],
  );
  const chosen = thumbnail && clientAttachments.find(({ attachment }) => attachment?.id === thumbnail.id);
  return { clientAttachments, thumbnailLocalId: chosen?.localId ?? null };
}

/**
 * What to write into a form's draft when its files change: the new list, and the thumbnail that goes with it.
 *
 * If the update leaves the list as it is, there is nothing to write. Otherwise an upload that ends after its draft was
 * discarded would bring the draft back.
 */
export function getThumbnailLocalIdAndClientAttachmentsForFormChange(
  draft: Changes | null | undefined,
  defaults: Changes | null | undefined,
  update: AttachmentsUpdate,
): Partial<AttachmentFields> {
  const current =
    draft?.clientAttachments === undefined ? defaults?.clientAttachments : draft.clientAttachments;
  const old = current ?? [];
  const clientAttachments = update(old);
  if (clientAttachments === old) return {};

  const chosen = draft?.thumbnailLocalId === undefined ? defaults?.thumbnailLocalId : draft.thumbnailLocalId;
  const thumbnail =
    clientAttachments.find(({ localId }) => localId === chosen) ??
    // Only an uploaded picture can become the thumbnail.
    clientAttachments.find(({ attachment }) => isImageMime(attachment?.mimeType));
  return { clientAttachments, thumbnailLocalId: thumbnail?.localId ?? null };
}
