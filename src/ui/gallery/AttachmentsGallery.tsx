import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { ImageAnnotator } from "#/ui/attachments/annotator/ImageAnnotator";
import { AttachmentImageTile } from "#/ui/attachments/AttachmentImageTile";
import { transformFileListToClientAttachments } from "#/ui/attachments/clientAttachments";
import { PhotoEditor } from "#/ui/attachments/editor/PhotoEditor";
import { FileAttachmentRow } from "#/ui/attachments/FileAttachmentRow";
import { ImageUploadTile } from "#/ui/attachments/ImageUploadTile";
import { UnsupportedAttachmentRow } from "#/ui/attachments/UnsupportedAttachmentRow";
import { ImageViewer } from "#/ui/attachments/viewer/ImageViewer";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Example } from "#/ui/gallery/Example";
import { samplePictures } from "#/ui/gallery/samplePictures";
import { CameraIcon } from "#/ui/icons/actions";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

const nothing = () => {};
const [landscape, portrait, panorama] = samplePictures;

const files = samplePictures.map(({ resizableUrl, fileName, width, height }) => ({
  uri: resizableUrl,
  name: fileName,
  type: "image/jpeg",
  width,
  height,
}));
const [file] = transformFileListToClientAttachments(files).flatMap(({ localFile }) => localFile ?? []);

const uploads = [
  { name: "Waiting", status: "PRISTINE", progress: 0 },
  { name: "0 %", status: "UPLOADING", progress: 0 },
  { name: "40 %", status: "UPLOADING", progress: 40 },
  { name: "100 %", status: "UPLOADING", progress: 100 },
  { name: "Offline", status: "UPLOADING", progress: 0, isOffline: true },
  { name: "Failed", status: "CANCELLED", progress: 40 },
] as const;

const longName = "Inspection report of the northern cooling tower, second quarter, signed copy.pdf";

export function AttachmentsGallery() {
  return (
    <ActionSheetProvider>
      <Example title="AttachmentImageTile: one picture">
        <AttachmentImageTile thumbnail={landscape} onPress={nothing} onRemove={nothing} />
      </Example>
      <Example title="AttachmentImageTile: two columns, the second is the entity's picture">
        <ScrollView horizontal>
          {samplePictures.map((picture) => (
            <AttachmentImageTile
              key={picture.fileName}
              thumbnail={picture}
              twoColumns
              isSelectedThumbnail={picture === portrait}
              onPress={nothing}
              onRemove={nothing}
            />
          ))}
        </ScrollView>
      </Example>
      <Example title="AttachmentImageTile: sized by its owner; doubleBorderRadius; loading" padded>
        <View style={styles.line}>
          <AttachmentImageTile thumbnail={panorama} thumbnailSize={{ width: 110 }} disablePadding />
          <AttachmentImageTile
            thumbnail={panorama}
            thumbnailSize={{ width: 110 }}
            disablePadding
            doubleBorderRadius
          />
          <AttachmentImageTile thumbnail={{}} thumbnailSize={{ width: 110 }} disablePadding />
        </View>
      </Example>
      <Example title="ImageUploadTile" padded>
        <View style={styles.line}>
          {file &&
            uploads.map(({ name, ...upload }) => (
              <ImageUploadTile
                key={name}
                file={file}
                {...upload}
                twoColumns
                onCancel={nothing}
                onRetry={nothing}
              />
            ))}
        </View>
      </Example>
      <Example title="FileAttachmentRow" padded>
        <View>
          <FileAttachmentRow fileName="report.pdf" mimeType="application/pdf" onPress={nothing} />
          <FileAttachmentRow fileName="Manual of the pump" mimeType="text/uri-list" onPress={nothing} />
          <FileAttachmentRow
            fileName="video.mp4"
            helpMessage="Uploading… (40%)"
            onPress={nothing}
            onRemove={nothing}
          />
          <FileAttachmentRow
            fileName="plan.dwg"
            warningMessage="Upload failed… tap for options."
            onPress={nothing}
            onRemove={nothing}
          />
          <FileAttachmentRow
            fileName="camera.jpg"
            warningMessage="This picture will show up in the image section at the top"
            onRemove={nothing}
          />
          <FileAttachmentRow fileName={longName} onPress={nothing} onRemove={nothing} />
          <FileAttachmentRow fileName="README" onPress={nothing} />
          <UnsupportedAttachmentRow />
        </View>
        <ScrollView horizontal contentContainerStyle={styles.strip}>
          <FileAttachmentRow isInlineMode fileName="report.pdf" onPress={nothing} />
          <FileAttachmentRow isInlineMode fileName={longName} onPress={nothing} />
        </ScrollView>
      </Example>
      <Example title="AccentActionButton" padded>
        <AccentActionButton
          text="Add or take pictures"
          icon={<CameraIcon {...AccentActionButton.cameraIconStyle} fill={Colors.accent} />}
          onPress={nothing}
        />
        <AccentActionButton text="Attach files or pictures" isSlim loading onPress={nothing} />
        <View style={styles.line}>
          <AccentActionButton text="In a row" isSlim isFlex onPress={nothing} />
          <AccentActionButton
            text="Add another"
            isSlim
            isFlex
            isVertical
            icon={<CameraIcon {...AccentActionButton.cameraIconStyle} fill={Colors.accent} />}
            onPress={nothing}
          />
        </View>
      </Example>
      <Example title="ImageAnnotator">
        <View style={styles.screen}>
          <ImageAnnotator
            clientAttachments={transformFileListToClientAttachments(files)}
            allowToTakeExtraPhotos
            onDone={nothing}
          />
        </View>
      </Example>
      <Example title="PhotoEditor">
        <View style={styles.screen}>
          <PhotoEditor componentId="editor" uri={portrait.resizableUrl} onClose={nothing} />
        </View>
      </Example>
      <Example title="ImageViewer">
        <View style={styles.screen}>
          <ImageViewer
            componentId="viewer"
            imageUrls={samplePictures.map(({ resizableUrl }) => resizableUrl)}
            startIndex={1}
          />
        </View>
      </Example>
    </ActionSheetProvider>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  strip: { gap: 8 },
  screen: { height: 700 },
});
