import { useTranslation } from "#/i18n/i18n";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { type FileUploadOptions, useFileUpload } from "#/ui/attachments/uploading/useFileUpload";
import { useUploadOptions } from "#/ui/attachments/uploading/useUploadOptions";

/** A file of a form. Uploads it, unless that happens elsewhere, and shows the progress. */
export function FileAttachmentUploadRow({ skipUpload = false, ...options }: FileUploadOptions) {
  const { t } = useTranslation();
  const { progress, onRetryUpload, onCancelUpload } = useFileUpload({ ...options, skipUpload });
  const { status, attachment, localFile } = options.clientAttachment;
  const showOptions = useUploadOptions({
    status,
    onRetry: onRetryUpload,
    onCancel: onCancelUpload,
    texts: {
      retry: t("attachments::actions.retryUpload"),
      remove: t("attachments::actions.removeImage"),
      stop: t("attachments::actions.cancelUpload"),
      cancel: t("actions.cancel"),
    },
  });

  const isUploaded = status === "UPLOADED";
  const failure = status === "CANCELLED" ? t("attachments::errors.uploadFailedTap") : undefined;
  return (
    <FileAttachmentRow
      attachment={attachment}
      mimeType={isUploaded ? attachment?.mimeType : localFile?.type}
      fileName={isUploaded ? attachment?.fileName : localFile?.name}
      isDisabled={skipUpload || isUploaded}
      warningMessage={skipUpload ? t("attachments::warning") : failure}
      helpMessage={
        status === "UPLOADING" ? t("attachments::uploading", { percentStr: `${progress}%` }) : undefined
      }
      onPress={skipUpload || isUploaded ? undefined : showOptions}
      onRemove={onCancelUpload}
    />
  );
}
