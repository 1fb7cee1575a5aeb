import { StyleSheet, View } from "react-native";
import type { FileOfEntity } from "#/layouts/props/entities";
import { getImageViewer } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { AttachmentImageTile, type StoredPicture } from "#/ui/attachments/AttachmentImageTile";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { HORIZONTAL_PADDING } from "#/ui/attachments/tileSizes";
import { ScrollView } from "#/ui/containers/ScrollView";
import { openFile } from "#/ui/links/openFile";

interface Props<Picture extends StoredPicture & { id: number }> {
  imageAttachments: readonly Picture[];
  fileAttachments?: readonly FileOfEntity[] | null;
  /** The size of every picture. */
  thumbnailSize?: { width: number; height: number };
  noPaddingTop?: boolean;
  noPaddingBottom?: boolean;
  /** By default a tap opens the image viewer with all pictures. */
  onPress?: (picture: Picture) => void;
}

/** The pictures of an entity side by side, then its files. */
export function AttachmentsStrip<Picture extends StoredPicture & { id: number }>({
  imageAttachments,
  fileAttachments,
  thumbnailSize,
  noPaddingTop = false,
  noPaddingBottom = false,
  onPress,
}: Props<Picture>) {
  const openViewer = (picture: Picture) => {
    const pictures = imageAttachments.filter(({ resizableUrl }) => resizableUrl);
    void navigation.showModal(
      getImageViewer(
        pictures.map(({ resizableUrl }) => resizableUrl ?? ""),
        Math.max(0, pictures.indexOf(picture)),
      ),
    );
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[
        styles.content,
        noPaddingTop && { paddingTop: 0 },
        noPaddingBottom && { paddingBottom: 0 },
      ]}
    >
      {imageAttachments.map((picture) => (
        <View key={picture.id} style={styles.item}>
          <AttachmentImageTile
            thumbnail={picture}
            thumbnailSize={thumbnailSize}
            disablePadding
            onPress={onPress ?? openViewer}
          />
        </View>
      ))}
      {fileAttachments?.map((file) => (
        <View key={file.id} style={styles.item}>
          <FileAttachmentRow
            isInlineMode
            attachment={file}
            mimeType={file.mimeType}
            fileName={file.fileName}
            onPress={() => openFile(file)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: Colors.backgroundDefault },
  content: { paddingHorizontal: 12, paddingVertical: 2 * baseUnit },
  item: { margin: 0.5 * baseUnit, paddingRight: HORIZONTAL_PADDING },
});
