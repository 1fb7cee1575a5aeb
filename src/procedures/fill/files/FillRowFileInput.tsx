import { useEffect } from "react";
import { IFormRowType } from "#/data/schema.generated";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { AsideText } from "#/procedures/fields/AsideText";
import { ProcedureAttachmentInput } from "#/procedures/fill/files/ProcedureAttachmentInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { formatUploadResultToClientResult } from "#/ui/attachments/clientAttachments";
import { stopUpload } from "#/ui/attachments/uploading/uploads";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";

/** The files of a field. In offline mode they are kept on the device in place of being uploaded. */
export function FillRowFileInput({
  formItem,
  isReadOnly = false,
  files,
  errorText,
  onHandleFiles,
  onUploadAttachmentOffline,
}: KindRowProps) {
  const { t } = useTranslation();
  const isSignature = formItem.type === IFormRowType.FileSignature;

  async function keepOnDevice(
    picked: ClientAttachment[],
    keep: NonNullable<typeof onUploadAttachmentOffline>,
  ) {
    const kept: ClientAttachment[] = [];
    for (const { localFile } of picked) {
      if (!localFile) continue;
      const result = (await keep(localFile)) ?? (await keep(localFile));
      if (result) kept.push(formatUploadResultToClientResult(result, "new-"));
      else showAlert(t("attachments::errors.fileCannotBeSaved"));
    }
    return kept;
  }

  async function add(picked: ClientAttachment[]) {
    const added = onUploadAttachmentOffline ? await keepOnDevice(picked, onUploadAttachmentOffline) : picked;
    if (added.length === 0) return;
    files.update((old) => (isSignature ? added : [...old, ...added]));
  }

  // Files that were picked online but not uploaded before offline mode began: they are kept on the device now.
  const unsent = onUploadAttachmentOffline
    ? files.attachments.filter(({ status }) => status !== "UPLOADED")
    : [];
  const keepUnsent = useMemoizedCallback(() => {
    for (const { localId } of unsent) stopUpload(localId);
    files.update((old) => old.filter((file) => !unsent.includes(file)));
    void add(unsent);
  });
  useEffect(() => {
    if (unsent.length > 0) keepUnsent();
  }, [unsent.length, keepUnsent]);

  // Files that were uploaded, but couldn't be added to the field before offline mode began. If `keepUnsent` has others
  // to add, it takes these along.
  const isOffline = !!onUploadAttachmentOffline;
  const addUploaded = useMemoizedCallback(() => {
    if (errorText && unsent.length === 0) files.sendAgain();
  });
  useEffect(() => {
    if (isOffline) addUploaded();
  }, [isOffline, addUploaded]);

  if (isReadOnly && !formItem.valueAttachments?.length) {
    return (
      <AsideText>
        {t(`procedures-details::formAttachment.${isSignature ? "noSignature" : "noPictureFile"}`)}
      </AsideText>
    );
  }
  return (
    <ProcedureAttachmentInput
      attachments={files.attachments}
      // Rows of templates don't say.
      canPickFiles={formItem.canPickFiles ?? true}
      isDisabled={isReadOnly}
      isOffline={isOffline}
      isSignature={isSignature}
      onBeginPick={() => onHandleFiles?.(formItem.id)}
      onAdd={(picked) => void add(picked)}
      onUpdateAttachments={files.update}
    />
  );
}
