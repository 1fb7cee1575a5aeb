import { useRef } from "react";
import { makeImgixUrl } from "#/config/imageUrls";
import { watchSession } from "#/data/session";
import type { FormItem } from "#/data/store/formTemplateForm";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getUploader } from "#/data/upload/uploader";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import type { ItemActions } from "#/procedures/editor/editorProps";
import { editPhoto } from "#/ui/attachments/picking/editPhoto";
import { offerToSelectImage } from "#/ui/attachments/picking/offerToSelectFile";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

/** Picks and uploads the picture of a field. */
export function useReferenceUpload(
  change: (changes: Partial<FormItem>) => void,
  awaitUpload: ItemActions["awaitUpload"],
) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  /** The file on its way. The end of any other upload is ignored. */
  const uploading = useRef<LocalFile>(undefined);
  const hasLeft = useHasLeft();

  async function upload(file: LocalFile) {
    const uploadDimensions = { width: file.width ?? 0, height: file.height ?? 0 };
    function showProgress(percentage: number) {
      if (hasLeft() || uploading.current !== file) return;
      change({ attachmentProgress: { percentage, fileName: "", uploadDimensions } });
    }
    // The first report may take a while, and the field must not be saved without its picture meanwhile.
    showProgress(0);
    const { response } = await getUploader()(file, showProgress);
    const result = await response;
    return { ...result, ...uploadDimensions, resizableUrl: makeImgixUrl(result) };
  }

  async function send(file: LocalFile) {
    uploading.current = file;
    const isSignedIn = watchSession();
    const uploaded = upload(file).catch(() => null);
    awaitUpload(uploaded);
    const attachment = await uploaded;
    if (uploading.current !== file || !isSignedIn()) return;
    uploading.current = undefined;
    change({ attachment, attachmentProgress: null });
    if (attachment) return;
    showAlert(t("attachments::errors.imageCouldNotBeUploaded"), undefined, [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("attachments::actions.retryUpload"), onPress: () => void send(file) },
    ]);
  }

  async function pick() {
    if (uploading.current) return;
    const file = (await offerToSelectImage(showActionSheetWithOptions, { multiple: false }))?.attachments[0]
      ?.localFile;
    if (file && (await editPhoto(file.uri)).success) await send(file);
  }

  return {
    pickAttachment: () => void pick(),
    giveUpUpload() {
      uploading.current = undefined;
    },
  };
}
