import { StyleSheet, View } from "react-native";
import { isImageMime } from "#/data/upload/mimeTypes";
import { baseUnit } from "#/theme/Dimensions";
import { AttachmentImageTile } from "#/ui/attachments/AttachmentImageTile";
import { ImageUploadTile } from "#/ui/attachments/ImageUploadTile";
import { HORIZONTAL_PADDING } from "#/ui/attachments/tileSizes";
import { type FileUploadOptions, useFileUpload } from "#/ui/attachments/uploading/useFileUpload";

interface Props extends Omit<FileUploadOptions, "skipUpload"> {
  thumbnailId: string | null;
  /** How many pictures stand side by side. */
  attachmentCount: number;
  onUpdateThumbnail: (localId: string) => void;
}

/** A picture of a form. Uploads it; after that, a tap makes it the entity's thumbnail. */
export function ImageAttachmentTile({
  clientAttachment,
  thumbnailId,
  attachmentCount,
  onUpdateAttachments,
  onUpdateThumbnail,
}: Props) {
  const { progress, onRetryUpload, onCancelUpload } = useFileUpload({
    clientAttachment,
    onUpdateAttachments,
  });
  const { localId, localFile, status, attachment } = clientAttachment;
  const twoColumns = attachmentCount > 1;

  if (status !== "UPLOADED") {
    return localFile && isImageMime(localFile.type) ? (
      <View style={styles.place}>
        <ImageUploadTile
          status={status}
          file={localFile}
          progress={progress}
          twoColumns={twoColumns}
          onRetry={onRetryUpload}
          onCancel={onCancelUpload}
        />
      </View>
    ) : null;
  }
  return attachment && isImageMime(attachment.mimeType) ? (
    <AttachmentImageTile
      thumbnail={attachment}
      twoColumns={twoColumns}
      isSelectedThumbnail={localId === thumbnailId}
      onPress={() => onUpdateThumbnail(localId)}
      onRemove={onCancelUpload}
    />
  ) : null;
}

const styles = StyleSheet.create({
  // As large as the tile of the uploaded picture, so that nothing moves when the upload ends.
  place: { paddingHorizontal: HORIZONTAL_PADDING, marginBottom: -baseUnit },
});
