import type { IAttachmentInput } from "#/data/schema.generated";
import { formatAttachmentForMutation } from "#/data/upload/attachments";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { UploadResult } from "#/data/upload/UploadResult";

interface FilesOfForm {
  clientAttachments: ClientAttachment[];
  /** The record that was chosen as the entity's thumbnail. */
  thumbnailLocalId?: string | null;
}

const getResults = (clientAttachments: ClientAttachment[]): UploadResult[] =>
  clientAttachments.flatMap(({ attachment }) => attachment ?? []);

function splitThumbnail({ clientAttachments, thumbnailLocalId }: FilesOfForm) {
  const isThumbnail = ({ localId }: ClientAttachment) => !!thumbnailLocalId && localId === thumbnailLocalId;
  return {
    thumbnail: clientAttachments.find(isThumbnail)?.attachment ?? undefined,
    others: getResults(clientAttachments.filter((attachment) => !isThumbnail(attachment))),
  };
}

const getThumbnailInput = (thumbnail: UploadResult | undefined) => ({
  /** Only if the service already has the picture. */
  thumbnailId: thumbnail?.id,
  thumbnail: thumbnail && formatAttachmentForMutation(thumbnail),
});

export const getAttachmentsForCreate = ({ clientAttachments }: FilesOfForm) => ({
  attachments: getResults(clientAttachments).map(formatAttachmentForMutation),
});

export function getThumbnailAndAttachmentsForCreate(files: FilesOfForm) {
  const { thumbnail, others } = splitThumbnail(files);
  return { ...getThumbnailInput(thumbnail), attachments: others.map(formatAttachmentForMutation) };
}

/** Passes the files that the service already has by their ids, and only new ones as inputs. */
export function getThumbnailAndAttachmentsForCreateWithExistingIds(files: FilesOfForm) {
  const { thumbnail, others } = splitThumbnail(files);
  return {
    ...getThumbnailInput(thumbnail),
    attachmentIds: others.flatMap(({ id }) => id ?? []),
    attachments: others.filter(({ id }) => id === undefined).map(formatAttachmentForMutation),
  };
}

/** `newAttachments` replaces all attachments of the entity. Leave out what the person hasn't changed: it isn't sent. */
export function getThumbnailAndAttachmentsForEdit(
  clientAttachments?: ClientAttachment[] | null,
  thumbnailLocalId?: string | null,
): { newAttachments?: IAttachmentInput[]; newThumbnail?: IAttachmentInput | null } {
  const { thumbnail, others } = splitThumbnail({
    clientAttachments: clientAttachments ?? [],
    thumbnailLocalId,
  });
  const newThumbnail = thumbnail ? formatAttachmentForMutation(thumbnail) : null;
  return {
    newAttachments: clientAttachments ? others.map(formatAttachmentForMutation) : undefined,
    newThumbnail: thumbnailLocalId === undefined ? undefined : newThumbnail,
  };
}
