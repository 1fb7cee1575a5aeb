import { useRef } from "react";
import { makeImgixUrl } from "#/config/imageUrls";
import type { FormItem } from "#/data/store/formTemplateForm";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getUploader } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import { showAlert } from "#/platform/controls/showAlert";
import { editPhoto } from "#/ui/attachments/picking/editPhoto";
import { offerToSelectImage } from "#/ui/attachments/picking/offerToSelectFile";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

/** An upload that stalls for so long is taken off its field, which could otherwise not be left. */
const STALLED_AFTER_MILLISECONDS = 5000;

/** Picks and uploads the picture of a field. */
export function useReferenceUpload(change: (changes: Partial<FormItem>) => void) {
  const { showActionSheetWithOptions } = useActionSheet();
  /** The file on its way. The end of any other upload is ignored. */
  const uploading = useRef<LocalFile>(undefined);
  const watchdog = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasLeft = useHasLeft();
  useWillUnmount(() => clearTimeout(watchdog.current));

  function end(attachment: UploadResult | null) {
    clearTimeout(watchdog.current);
    if (!hasLeft()) change({ attachment, attachmentProgress: null });
  }

  async function upload(file: LocalFile) {
    const uploadDimensions = { width: file.width ?? 0, height: file.height ?? 0 };
    function showProgress(percentage: number) {
      if (hasLeft() || uploading.current !== file) return;
      clearTimeout(watchdog.current);
      watchdog.current = setTimeout(() => end(null), STALLED_AFTER_MILLISECONDS);
      change({ attachmentProgress: { percentage, fileName: "", uploadDimensions } });
    }
    // The first report may take a while, and the field must not be saved without its picture meanwhile.
    showProgress(0);
    const { response } = await getUploader()(file, showProgress);
    const result = await response;
    return { ...result, ...uploadDimensions, resizableUrl: makeImgixUrl(result) };
  }

  async function pick() {
    if (uploading.current) return;
    const file = (await offerToSelectImage(showActionSheetWithOptions, { multiple: false }))?.attachments[0]
      ?.localFile;
    if (!file || !(await editPhoto(file.uri)).success) return;
    uploading.current = file;
    const attachment = await upload(file).catch(() => null);
    if (uploading.current !== file) return;
    uploading.current = undefined;
    if (!attachment) showAlert("The image couldn't be uploaded. Please try again.");
    end(attachment);
  }

  return {
    pickAttachment: () => void pick(),
    giveUpUpload() {
      clearTimeout(watchdog.current);
      uploading.current = undefined;
    },
  };
}
