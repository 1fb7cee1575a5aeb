import { useState } from "react";
import { makeImgixUrl, makeSizedPictureUrl, makeUserPictureUrl } from "#/config/imageUrls";
import { getUploader, UPLOAD_NOT_STARTED } from "#/data/upload/uploader";
import type { UploadResult } from "#/data/upload/UploadResult";
import { showAlert } from "#/platform/controls/showAlert";
import { offerToSelectImage } from "#/ui/attachments/picking/offerToSelectFile";
import { useHasLeft } from "#/ui/hooks/useHasLeft";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

/** Whose picture it is. The size depends on it. */
export type PictureKind = "USER" | "ORGANIZATION" | "TEAM";

interface Options {
  type: PictureKind;
  failureText: string;
  /** Receives the uploaded picture with its address at the image service. */
  onChange: (picture: UploadResult) => void;
}

function getAddress(type: PictureKind, fileId: string): string {
  if (type === "USER") return makeUserPictureUrl({ fileId, size: 256 });
  if (type === "ORGANIZATION") return makeSizedPictureUrl({ fileId, size: 512 });
  return makeImgixUrl({ fileId });
}

/** Asks for a picture and uploads it at once. A call during that does nothing. */
export function usePictureUpload({ type, failureText, onChange }: Options) {
  const { showActionSheetWithOptions } = useActionSheet();
  const [progress, setProgress] = useState(UPLOAD_NOT_STARTED);
  const { submit } = useSubmission();
  const hasLeft = useHasLeft();

  async function pickAndUpload() {
    const picked = await offerToSelectImage(showActionSheetWithOptions);
    const file = picked?.attachments[0]?.localFile;
    if (!file) return;
    const { name, type: mimeType, uri, width, height } = file;
    try {
      const { response } = await getUploader()({ name, type: mimeType, uri }, setProgress);
      const result = await response;
      // It would turn up in the next form.
      if (hasLeft()) return;
      onChange({ ...result, width, height, resizableUrl: getAddress(type, result.fileId) });
    } catch {
      // The uploader has reported the failure.
      showAlert(failureText);
    }
    setProgress(UPLOAD_NOT_STARTED);
  }

  return {
    progress,
    isUploading: progress !== UPLOAD_NOT_STARTED,
    onPick: () => submit(pickAndUpload),
  };
}
