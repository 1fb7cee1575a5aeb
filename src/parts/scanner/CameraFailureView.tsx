import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import type { CameraFailure } from "#/platform/media/CodeCamera";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  failure: CameraFailure;
  onRetry: () => void;
}

export function CameraFailureView({ failure, onRetry }: Props) {
  const { t } = useTranslation();
  const isRefused = failure === "refused";
  return (
    <View role="alert" style={styles.column}>
      <ThemedText color="textInverted" size="Big" weight="SemiBold" textAlign="center">
        {isRefused ? t("qrCode.permissionMessage") : t("qrCode.cameraUnavailable")}
      </ThemedText>
      {isRefused && (
        <ThemedText color="textInverted" size="Normal" textAlign="center">
          {t("attachments::errors.permissionDeniedText")}
        </ThemedText>
      )}
      <Button isFlex={false} text={t("actions.tryAgain")} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 3 * baseUnit,
    padding: 4 * baseUnit,
  },
});
