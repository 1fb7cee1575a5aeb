import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** A form can't be sent while a file is on its way; one whose upload failed or was stopped is left out. */
export const isUploadingAnAttachment = (
  clientAttachments: readonly (ClientAttachment | null | undefined)[],
): boolean => clientAttachments.some((file) => file?.status === "PRISTINE" || file?.status === "UPLOADING");
