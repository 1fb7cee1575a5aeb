import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { confirmAttachmentRemoval } from "#/procedures/fields/confirmAttachmentRemoval";
import { FormItemAttachmentPreview } from "#/procedures/fields/FormItemAttachmentPreview";
import { findStoredFile } from "#/procedures/shared/findStoredFile";
import { AttachmentImageTile } from "#/ui/attachments/AttachmentImageTile";
import { isPicture } from "#/ui/attachments/clientAttachments";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { ImageUploadTile } from "#/ui/attachments/ImageUploadTile";
import { GUTTER_PADDING, ONE_COLUMN_IMAGE_WIDTH, getDimensions } from "#/ui/attachments/tileSizes";
import { useFileUpload } from "#/ui/attachments/uploading/useFileUpload";

interface Props {
  clientAttachment: ClientAttachment;
  isOneOfMany: boolean;
  isDisabled: boolean;
  isOffline: boolean;
  isSignature: boolean;
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
}

/** One file of a field; it uploads itself. */
export function ProcedureAttachmentTile({
  clientAttachment,
  isOneOfMany,
  isDisabled,
  isOffline,
  isSignature,
  onUpdateAttachments,
}: Props) {
  const { t } = useTranslation();
  const { progress, onRetryUpload, onCancelUpload } = useFileUpload({
    clientAttachment,
    skipUpload: isOffline,
    onUpdateAttachments,
  });
  const { status, localFile, attachment } = clientAttachment;
  const size = getDimensions(
    attachment ?? localFile ?? {},
    ONE_COLUMN_IMAGE_WIDTH - (isOneOfMany ? 4 : 2) * GUTTER_PADDING,
  );

  /** While the person is asked, the file may be stored, and is then listed under another id. */
  const remove = () =>
    onUpdateAttachments((files) => {
      const file =
        files.find(({ localId }) => localId === clientAttachment.localId) ??
        files.find((other) => other.attachment && findStoredFile([other.attachment], attachment));
      return files.filter((other) => other !== file);
    });

  if (status === "UPLOADED" && attachment) {
    const onRemove = isDisabled ? undefined : () => confirmAttachmentRemoval(remove);
    return isPicture(clientAttachment) && !isSignature ? (
      <AttachmentImageTile thumbnail={attachment} thumbnailSize={size} disablePadding onRemove={onRemove} />
    ) : (
      <FormItemAttachmentPreview attachment={attachment} isInlineMode={isOneOfMany} onRemove={onRemove} />
    );
  }

  if (!localFile) return null;
  return isPicture(clientAttachment) ? (
    <ImageUploadTile
      file={localFile}
      status={status}
      progress={progress}
      isOffline={isOffline}
      thumbnailSize={size}
      onCancel={onCancelUpload}
      onRetry={onRetryUpload}
    />
  ) : (
    <FileAttachmentRow
      isInlineMode={isOneOfMany}
      fileName={localFile.name}
      mimeType={localFile.type}
      helpMessage={
        status === "UPLOADING" ? t("attachments::uploading", { percentStr: `${progress}%` }) : undefined
      }
      warningMessage={status === "CANCELLED" ? t("attachments::errors.uploadFailedTap") : undefined}
      isDisabled={progress > 0 && progress < 100}
      onPress={onRetryUpload}
      onRemove={onCancelUpload}
    />
  );
}
