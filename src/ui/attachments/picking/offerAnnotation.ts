import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { isImageMime } from "#/data/upload/mimeTypes";
import { getImageAnnotator } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { editPhoto } from "#/ui/attachments/picking/editPhoto";
import { FILE_SOURCE, type PickResult } from "#/ui/attachments/picking/fileSources";
import { type FileSourceOptions, offerToSelectFile } from "#/ui/attachments/picking/offerToSelectFile";
import type { ShowActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface AnnotationOptions {
  /** Receives the files after the person has drawn on them. If none of them is a picture, it is called at once. */
  onUpdate: (clientAttachments: ClientAttachment[]) => void;
  /** The annotator opens; `onAnnotationDismiss` follows when it has gone. */
  onAnnotationStart?: () => void;
  onAnnotationDismiss?: () => void;
}

/** Opens the editor for a single picked picture, and the annotator for several or for photos from the camera. */
export async function offerAnnotationFromResult(
  result: PickResult | null,
  { onUpdate, onAnnotationStart, onAnnotationDismiss }: AnnotationOptions,
): Promise<void> {
  const clientAttachments = result?.attachments ?? [];
  const [first] = clientAttachments;
  if (!result || !first) return;

  if (!clientAttachments.some(({ localFile }) => isImageMime(localFile?.type))) {
    onUpdate(clientAttachments);
    return;
  }
  if (result.hadTheChanceToPickMultipleFiles && clientAttachments.length === 1 && first.localFile) {
    const { success } = await editPhoto(first.localFile.uri);
    if (success) onUpdate(clientAttachments);
    return;
  }
  onAnnotationStart?.();
  await navigation.showModal(
    getImageAnnotator({
      clientAttachments,
      allowToTakeExtraPhotos: result.source === FILE_SOURCE.CAMERA,
      onDismiss: onAnnotationDismiss,
      onDone: onUpdate,
    }),
  );
}

export async function offerToSelectFileWithAnnotation(
  showActionSheetWithOptions: ShowActionSheet,
  {
    onUpdate,
    onAnnotationStart,
    onAnnotationDismiss,
    ...sources
  }: Omit<FileSourceOptions, "multiple"> & AnnotationOptions,
  imageIndexOffset?: number,
): Promise<void> {
  await offerToSelectFile(showActionSheetWithOptions, sources, imageIndexOffset, (result) =>
    offerAnnotationFromResult(result, { onUpdate, onAnnotationStart, onAnnotationDismiss }),
  );
}
