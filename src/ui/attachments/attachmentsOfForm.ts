import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { isImageMime } from "#/data/upload/mimeTypes";
import { transformServerAttachmentToClientAttachment } from "#/ui/attachments/clientAttachments";

export interface AttachmentFields {
  clientAttachments: ClientAttachment[];
  /** The record chosen as the entity's picture. */
  thumbnailLocalId: string | null;
}

type Changes = { [Field in keyof AttachmentFields]?: AttachmentFields[Field] | null };

interface EntityWithAttachments {
  attachments?: (IAttachmentFragment | null)[] | null;
  thumbnail?: { id: number } | null;
}

/** What an edit form starts from. */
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
 * What to write into a form's draft when its files change: the list and the picture that goes with it.
 *
 * Nothing where the update leaves the list alone, so that an upload which ends after its draft was discarded doesn't
 * bring the draft back.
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
  const isKept = clientAttachments.some(({ localId }) => localId === chosen);
  // A picture counts once its upload has ended.
  const first = clientAttachments.find(({ attachment }) => isImageMime(attachment?.mimeType));
  return { clientAttachments, thumbnailLocalId: (isKept && chosen) || (first?.localId ?? null) };
}
