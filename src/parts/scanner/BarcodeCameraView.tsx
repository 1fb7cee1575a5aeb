import { useState } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { CloseTextButton } from "#/parts/shared/codes/CloseTextButton";
import { CameraFailureView } from "#/parts/scanner/CameraFailureView";
import { ScanningZoneOverlay } from "#/parts/scanner/ScanningZoneOverlay";
import { type CameraFailure, CodeCamera, type CodeRead } from "#/platform/media/CodeCamera";
import { Colors } from "#/theme/Colors";

interface Props {
  hasData: boolean;
  readConfirmed: boolean;
  onRead: (read: CodeRead) => void;
  onScanningAreaLayout: (area: LayoutRectangle) => void;
  onCancel: () => void;
}

export function BarcodeCameraView({ hasData, readConfirmed, onRead, onScanningAreaLayout, onCancel }: Props) {
  const { t } = useTranslation();
  const [failure, setFailure] = useState<CameraFailure>();
  return (
    <View style={styles.screen}>
      {failure ? (
        <CameraFailureView failure={failure} onRetry={() => setFailure(undefined)} />
      ) : (
        <>
          <CodeCamera
            rationale={{
              title: t("qrCode.permissionTitle"),
              message: t("qrCode.permissionMessage"),
              buttonPositive: t("actions.ok"),
              buttonNegative: t("actions.cancel"),
            }}
            onRead={readConfirmed ? undefined : onRead}
            onFailure={setFailure}
          />
          <ScanningZoneOverlay
            hasData={hasData}
            hideScanningZone={readConfirmed}
            onScanningAreaLayout={onScanningAreaLayout}
          />
        </>
      )}
      <CloseTextButton color="textInverted" onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.black } });
