import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import {
  formatAttachmentToImageUploadResult,
  formatAttachmentToUploadResult,
} from "#/data/upload/attachments";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { LocalFile } from "#/data/upload/LocalFile";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import { getUuid } from "#/platform/runtime/getUuid";

/** Files that were picked together have the same time in their ids, and differ in the index. */
export function transformFileListToClientAttachments(files: LocalFile[]): ClientAttachment[] {
  const time = Date.now();
  return files.map((localFile, index) => toPristine(localFile, time, index));
}

export const transformFileToClientAttachments = (localFile: LocalFile): ClientAttachment =>
  toPristine(localFile, Date.now(), 0);

const toPristine = (localFile: LocalFile, time: number, index: number): ClientAttachment => ({
  localId: `new-${time}-${index}`,
  localFile,
  status: "PRISTINE",
  attachment: null,
});

export const formatUploadResultToClientResult = (
  attachment: UploadResult,
  prefix?: string,
): ClientAttachment => ({
  localId: prefix === undefined ? attachment.fileId : `${prefix}${getUuid()}`,
  localFile: null,
  status: "UPLOADED",
  attachment,
});

export function transformServerAttachmentToClientAttachment(
  attachment: IAttachmentFragment,
): ClientAttachment {
  const format = isImageMime(attachment.mimeType)
    ? formatAttachmentToImageUploadResult
    : formatAttachmentToUploadResult;
  return formatUploadResultToClientResult(format(attachment));
}

export const isPicture = ({ attachment, localFile }: ClientAttachment): boolean =>
  isImageMime(attachment ? attachment.mimeType : localFile?.type);
