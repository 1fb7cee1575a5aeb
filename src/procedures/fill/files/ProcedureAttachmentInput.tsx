import { useState } from "react";
import { StyleSheet } from "react-native";
import type { AttachmentsUpdate, ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { getSignatureBlock } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { ProcedureAttachmentTile } from "#/procedures/fill/files/ProcedureAttachmentTile";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { transformFileToClientAttachments } from "#/ui/attachments/clientAttachments";
import { offerToSelectFileWithAnnotation } from "#/ui/attachments/picking/offerAnnotation";
import { ScrollView } from "#/ui/containers/ScrollView";
import { CameraIcon } from "#/ui/icons/actions";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  attachments: ClientAttachment[];
  /** If false, only the camera is offered. */
  canPickFiles: boolean;
  isDisabled: boolean;
  isOffline: boolean;
  isSignature: boolean;
  /** Picking begins. `onAdd` may follow much later, as with a video. */
  onBeginPick: () => void;
  onAdd: (picked: ClientAttachment[]) => void;
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
}

export function ProcedureAttachmentInput({ attachments, canPickFiles, onBeginPick, onAdd, ...tile }: Props) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  /** From 0 to 1 while a video is compressed, 100 afterwards. */
  const [compression, setCompression] = useState(0);
  const isCompressing = compression > 0 && compression < 100;
  const isOneOfMany = attachments.length > 1 && !tile.isSignature;

  function pick() {
    if (isCompressing) return;
    onBeginPick();
    void offerToSelectFileWithAnnotation(
      showActionSheetWithOptions,
      {
        includeCameraRoll: canPickFiles,
        includeFiles: canPickFiles,
        includeVideo: true,
        onVideoCompressionProgress: setCompression,
        onUpdate: onAdd,
      },
      attachments.length,
    );
  }

  const sign = () =>
    void navigation.showModal(
      getSignatureBlock({ onSignature: (file) => onAdd([transformFileToClientAttachments(file)]) }),
    );

  const tiles = attachments.map((file) => (
    <ProcedureAttachmentTile {...tile} key={file.localId} clientAttachment={file} isOneOfMany={isOneOfMany} />
  ));

  return (
    <>
      {isOneOfMany ? (
        <ScrollView horizontal contentContainerStyle={styles.strip}>
          {tiles}
        </ScrollView>
      ) : (
        tiles
      )}
      {!tile.isDisabled && tile.isSignature && attachments.length === 0 && (
        <AccentActionButton
          text={t("procedures-form::items.attachment.signaturePlaceholder")}
          onPress={sign}
        />
      )}
      {!tile.isDisabled && !tile.isSignature && (
        <AccentActionButton
          icon={<CameraIcon fill={Colors.iconEmphasis} />}
          text={
            isCompressing
              ? t("attachments::compressingVideoPercent", { percent: (100 * compression).toFixed(1) })
              : t(
                  `procedures-form::items.attachment.${canPickFiles ? "defaultPlacehoder" : "filePhotoPlaceholder"}`,
                )
          }
          onPress={pick}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ strip: { alignItems: "center", gap: baseUnit } });
