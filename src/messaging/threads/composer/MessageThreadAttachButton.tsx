import { StyleSheet } from "react-native";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { checkAndroidStoragePermission } from "#/platform/files/storagePermission";
import { Colors } from "#/theme/Colors";
import { selectFromFileLibrary } from "#/ui/attachments/picking/fileSources";
import {
  offerAnnotationFromResult,
  offerToSelectFileWithAnnotation,
} from "#/ui/attachments/picking/offerAnnotation";
import { Touchable } from "#/ui/controls/Touchable";
import { CameraIcon, PaperclipIcon } from "#/ui/icons/actions";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  type: "FILE" | "PICTURE";
  disabled: boolean;
  onPicked: (attachments: ClientAttachment[]) => void;
}

export function MessageThreadAttachButton({ type, disabled, onPicked }: Props) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions, runChoice } = useActionSheet();

  async function pickFile() {
    if (await checkAndroidStoragePermission())
      await offerAnnotationFromResult(await selectFromFileLibrary(), { onUpdate: onPicked });
  }
  const pickPictures = () =>
    offerToSelectFileWithAnnotation(showActionSheetWithOptions, {
      includeCameraRoll: true,
      onUpdate: onPicked,
    });

  const { Picture, label, pick } = {
    FILE: { Picture: PaperclipIcon, label: t("attachments::myFiles"), pick: () => runChoice(pickFile) },
    PICTURE: { Picture: CameraIcon, label: t("attachments::myPhotos"), pick: pickPictures },
  }[type];

  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
      onPress={() => void pick()}
    >
      <Picture size={24} fill={Colors.iconEmphasis} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  disabled: { opacity: 0.3 },
});
