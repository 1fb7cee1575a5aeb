import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { isPicture } from "#/ui/attachments/clientAttachments";
import { ImageAttachmentTile } from "#/ui/attachments/ImageAttachmentTile";
import { offerToSelectFileWithAnnotation } from "#/ui/attachments/picking/offerAnnotation";
import { ScrollView } from "#/ui/containers/ScrollView";
import { CameraIcon } from "#/ui/icons/actions";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  /** The form's files; only the pictures are shown. */
  clientAttachments: ClientAttachment[];
  /** The `localId` of the entity's thumbnail. */
  thumbnailId?: string | null;
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
  onUpdateThumbnail: (localId: string) => void;
}

/** The pictures of a form, with a button to add more. */
export function MultiImageAttachmentInput({
  clientAttachments,
  thumbnailId = null,
  onUpdateAttachments,
  onUpdateThumbnail,
}: Props) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  const strip = useRef<ScrollView>(null);
  const hasAdded = useRef(false);
  const pictures = clientAttachments.filter(isPicture);

  const pick = () =>
    void offerToSelectFileWithAnnotation(showActionSheetWithOptions, {
      includeCameraRoll: true,
      onUpdate(added) {
        if (added.length === 0) return;
        hasAdded.current = true;
        onUpdateAttachments((list) => [...list, ...added]);
      },
    });

  function showAdded() {
    if (hasAdded.current) strip.current?.scrollToEnd();
    hasAdded.current = false;
  }

  return (
    <>
      {pictures.length > 0 && (
        <ScrollView
          ref={strip}
          horizontal
          style={styles.strip}
          contentContainerStyle={styles.pictures}
          onContentSizeChange={showAdded}
        >
          {pictures.map((clientAttachment) => (
            <ImageAttachmentTile
              key={clientAttachment.localId}
              clientAttachment={clientAttachment}
              thumbnailId={thumbnailId}
              attachmentCount={pictures.length}
              onUpdateAttachments={onUpdateAttachments}
              onUpdateThumbnail={onUpdateThumbnail}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.button}>
        <AccentActionButton
          text={t("attachments::actions.addOrTakePictures")}
          icon={<CameraIcon {...AccentActionButton.cameraIconStyle} fill={Colors.accent} />}
          onPress={pick}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: Colors.backgroundDefault },
  pictures: { paddingHorizontal: 12, paddingBottom: 2 * baseUnit },
  button: { paddingHorizontal: 2 * baseUnit },
});
