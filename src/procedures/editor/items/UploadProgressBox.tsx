import { StyleSheet, View } from "react-native";
import type { AttachmentProgress } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { usePreviewSize } from "#/procedures/fields/FormItemAttachmentPreview";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

/** As large as the picture will be. */
export function UploadProgressBox({ percentage, uploadDimensions }: AttachmentProgress) {
  const { t } = useTranslation();
  const size = usePreviewSize(uploadDimensions ?? {});
  return (
    <View style={[styles.box, !!uploadDimensions?.width && size]}>
      <Loader size="small" />
      <ThemedText color="textSupporting" size="Small" textAlign="center">
        {t("attachments::uploading", { percentStr: `${percentage}%` })}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 12 * baseUnit,
    minWidth: 18 * baseUnit,
    minHeight: 8 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit,
    borderRadius,
    backgroundColor: Colors.accentTint,
  },
});
