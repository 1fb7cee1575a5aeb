import { View, useWindowDimensions } from "react-native";
import { resizePictureExact } from "#/config/imageUrls";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import { useTranslation } from "#/i18n/i18n";
import { getImageViewer } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { RemoveButton } from "#/ui/attachments/RemoveButton";
import { getDimensions } from "#/ui/attachments/tileSizes";
import { UnsupportedAttachmentRow } from "#/ui/attachments/UnsupportedAttachmentRow";
import { Touchable } from "#/ui/controls/Touchable";
import { openUrl } from "#/ui/links/openUrl";

/** The margins and paddings between a field's content and the window's edges. */
const SURROUNDINGS = 54;

export const usePreviewSize = (picture: { width?: number; height?: number }) =>
  getDimensions(picture, useWindowDimensions().width - SURROUNDINGS);

interface Props {
  attachment: UploadResult;
  /** Stands in a horizontal strip. */
  isInlineMode?: boolean;
  onRemove?: () => void;
}

export function FormItemAttachmentPreview({ attachment, isInlineMode, onRemove }: Props) {
  const { t } = useTranslation();
  const size = usePreviewSize(attachment);
  const { mimeType, fileName, originalUrl } = attachment;
  // The procedures of triggers keep no other address of a picture.
  const pictureUrl = attachment.resizableUrl || originalUrl;

  // Other clients may store a file without its type: it opens all the same.
  if (!mimeType && !pictureUrl) return <UnsupportedAttachmentRow />;
  if (!isImageMime(mimeType) || !pictureUrl) {
    const open = () => void openUrl(originalUrl ?? "").catch(showErrorAlert);
    return (
      <FileAttachmentRow
        isInlineMode={isInlineMode}
        mimeType={mimeType}
        fileName={fileName}
        onPress={open}
        onRemove={onRemove}
      />
    );
  }
  return (
    <View style={size}>
      <Touchable
        aria-label={fileName || t("componentLabels.file")}
        onPress={() => void navigation.showModal(getImageViewer(pictureUrl))}
      >
        <ImageWithLoader source={{ uri: resizePictureExact(pictureUrl, size) }} style={size} />
      </Touchable>
      {onRemove && <RemoveButton name={fileName} onPress={onRemove} />}
    </View>
  );
}
