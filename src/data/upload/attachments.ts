import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { type IAttachmentInput, IUserMessageType } from "#/data/schema.generated";
import { getImageDimWithDefault } from "#/data/upload/imageDimensions";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";

export const formatAttachmentForMutation = ({
  fileId,
  fileName,
  originalUrl,
  mimeType,
}: Partial<UploadResult>): IAttachmentInput => ({ fileId, fileName, originalUrl, mimeType });

/** A file that was picked offline lies on the device until it is uploaded. */
export const isOnWeb = (url: string | null | undefined): boolean => /^https?:/.test(url ?? "");

/** Marks a file that the service holds already, in the place of a new file's key. */
const makePreExistingAttachmentId = ({ id }: { id: number }): string => `file-${id}`;

/** An attachment of the service, in the form that attachments of forms have. */
export const formatAttachmentToUploadResult = (attachment: IAttachmentFragment): UploadResult => ({
  id: attachment.id,
  fileId: makePreExistingAttachmentId(attachment),
  fileName: attachment.fileName ?? "",
  originalUrl: attachment.originalUrl ?? "",
  mimeType: attachment.mimeType ?? "",
});

export const formatAttachmentToImageUploadResult = (attachment: IAttachmentFragment): UploadResult => {
  const image = "resizableUrl" in attachment ? attachment : undefined;
  return {
    ...formatAttachmentToUploadResult(attachment),
    resizableUrl: image?.resizableUrl ?? undefined,
    width: getImageDimWithDefault(image?.width),
    height: getImageDimWithDefault(image?.height),
  };
};

export const formatAttachmentToClientResult = (attachment: IAttachmentFragment): UploadResult =>
  attachment.__typename === "ImageAttachment"
    ? formatAttachmentToImageUploadResult(attachment)
    : formatAttachmentToUploadResult(attachment);

/** How a message carries the file. */
export const uploadResultToMessageType = ({ mimeType }: UploadResult) =>
  isImageMime(mimeType) ? IUserMessageType.Img : IUserMessageType.File;
