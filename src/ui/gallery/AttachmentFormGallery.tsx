import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { getImageViewer } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";
import { registerComponent } from "#/platform/navigation/registry";
import type { ComponentProps } from "#/platform/navigation/types";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { ImageAnnotatorModal } from "#/ui/attachments/annotator/ImageAnnotatorModal";
import { AttachmentImageTile } from "#/ui/attachments/AttachmentImageTile";
import {
  type AttachmentFields,
  getThumbnailLocalIdAndClientAttachmentsForFormChange,
} from "#/ui/attachments/attachmentsOfForm";
import { MultiAttachmentInput } from "#/ui/attachments/MultiAttachmentInput";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { ImageViewer } from "#/ui/attachments/viewer/ImageViewer";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { Example } from "#/ui/gallery/Example";
import { samplePictures } from "#/ui/gallery/samplePictures";
import { PictureInput } from "#/ui/pictures/PictureInput";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

const addresses = samplePictures.map(({ resizableUrl }) => resizableUrl);

function Form() {
  const [form, setForm] = useState<AttachmentFields>({ clientAttachments: [], thumbnailLocalId: null });
  const [picture, setPicture] = useState<string | null>();
  const onUpdateAttachments = (update: AttachmentsUpdate) =>
    setForm((old) => ({ ...old, ...getThumbnailLocalIdAndClientAttachmentsForFormChange(old, {}, update) }));
  return (
    <ScrollView>
      <Spacer />
      <MultiImageAttachmentInput
        clientAttachments={form.clientAttachments}
        thumbnailId={form.thumbnailLocalId}
        onUpdateAttachments={onUpdateAttachments}
        onUpdateThumbnail={(thumbnailLocalId) => setForm((old) => ({ ...old, thumbnailLocalId }))}
      />
      <Spacer />
      <MultiAttachmentInput
        clientAttachments={form.clientAttachments}
        onUpdateAttachments={onUpdateAttachments}
      >
        {({ onStartPicking }) => (
          <View style={styles.action}>
            <AccentActionButton text="Attach files or pictures" isSlim onPress={onStartPicking} />
          </View>
        )}
      </MultiAttachmentInput>
      <PictureInput
        type="USER"
        size={96}
        src={picture}
        onChange={({ resizableUrl }) => setPicture(resizableUrl)}
      />
      <Spacer />
      <View style={styles.viewer}>
        {samplePictures.map((thumbnail, index) => (
          <AttachmentImageTile
            key={thumbnail.fileName}
            thumbnail={thumbnail}
            thumbnailSize={{ width: 100 }}
            onPress={() => void navigation.showModal(getImageViewer(addresses, index))}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const withActionSheet =
  <Props extends ComponentProps>(Screen: (props: Props) => React.ReactNode) =>
  (props: Props) => (
    <ActionSheetProvider>
      <Screen {...props} />
    </ActionSheetProvider>
  );

registerComponent("gallery.form", withActionSheet(Form));
registerComponent("modals.imageviewer", ImageViewer);
registerComponent("modals.imageannotator", withActionSheet(ImageAnnotatorModal));
void navigation.setRoot({
  component: { id: "form", name: "gallery.form", options: { topBar: { visible: false } } },
});

/** A working form with files. Uploads need the sample service at the page's own address. */
export function AttachmentFormGallery() {
  const { height } = useWindowDimensions();
  return (
    <Example title="MultiImageAttachmentInput, MultiAttachmentInput, PictureInput">
      <View style={{ height: height - 96 }}>
        <NavigationRoot />
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({
  action: { paddingHorizontal: 16 },
  viewer: { flexDirection: "row", justifyContent: "center" },
});
