import { IFormRowType } from "#/data/schema.generated";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { AsideText } from "#/procedures/fields/AsideText";
import { ProcedureAttachmentInput } from "#/procedures/fill/files/ProcedureAttachmentInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { formatUploadResultToClientResult } from "#/ui/attachments/clientAttachments";
import { startUpload } from "#/ui/attachments/uploading/uploads";
import { changeRecord, endUpload } from "#/ui/attachments/uploading/useFileUpload";
import { useHasLeft } from "#/ui/hooks/useHasLeft";

/** The files of a field. In offline mode they are kept on the device in place of being uploaded. */
export function FillRowFileInput({
  formItem,
  isReadOnly = false,
  files,
  keepFiles,
  onHandleFiles,
  onUploadAttachmentOffline,
}: KindRowProps) {
  const { t } = useTranslation();
  const hasLeft = useHasLeft();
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
    if (onUploadAttachmentOffline) return;
    void keepFiles?.(picked, replaceFiles);
    // Otherwise the tiles do it.
    if (!hasLeft()) return;
    for (const { localId, localFile } of added)
      if (localFile)
        void startUpload(localId, localFile, (result, error) =>
          files.update(changeRecord(localId, (record) => endUpload(record, result, error))),
        );
  }

  /** Those that are uploaded by now need no copy. */
  function replaceFiles(copies: ClientAttachment[]) {
    const getCopy = ({ localId }: ClientAttachment) => copies.find((copy) => copy.localId === localId);
    files.update((old) =>
      old.map((file) =>
        file.localFile ? { ...file, localFile: getCopy(file)?.localFile ?? file.localFile } : file,
      ),
    );
  }

  if (isReadOnly && files.attachments.length === 0) {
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
      isOffline={!!onUploadAttachmentOffline}
      isSignature={isSignature}
      onBeginPick={() => onHandleFiles?.(formItem.id)}
      onAdd={(picked) => void add(picked)}
      onUpdateAttachments={files.update}
    />
  );
}
