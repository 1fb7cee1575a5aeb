import { useState } from "react";
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  hasData: boolean;
  hideScanningZone: boolean;
  /** In points from the top left of the overlay, which is that of the camera's view. */
  onScanningAreaLayout: (area: LayoutRectangle) => void;
}

/** How the bands above and below the square share the height. */
const ABOVE = 0.75;
const BELOW = 1;

/** Darkens all but the square in which codes count. */
export function ScanningZoneOverlay({ hasData, hideScanningZone, onScanningAreaLayout }: Props) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const [side] = useState(Math.round(Math.min(0.45 * window.height, 300)));
  const borderColor = hasData ? Colors.accent : Colors.white;

  function measure({ width, height }: LayoutRectangle) {
    if (width === 0 && height === 0) return;
    const y = ((height - side) * ABOVE) / (ABOVE + BELOW);
    onScanningAreaLayout({ x: (width - side) / 2, y, width: side, height: side });
  }

  return (
    <View style={styles.overlay} onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}>
      <View style={[styles.mask, { flex: ABOVE }]} />
      <View style={[styles.middle, { height: side }]}>
        <View style={styles.mask} />
        {!hideScanningZone && (
          <View style={{ width: side }}>
            {CORNERS.map((corner) => (
              <View key={corner} style={[styles.corner, styles[corner], { borderColor }]} />
            ))}
          </View>
        )}
        <View style={styles.mask} />
      </View>
      <View style={[styles.mask, { flex: BELOW }]}>
        <ThemedText role="heading" color="textInverted" size="Normal" textAlign="center" style={styles.help}>
          {t("qrCode.scanHelpText")}
        </ThemedText>
      </View>
    </View>
  );
}

const CORNERS = ["topLeft", "topRight", "bottomLeft", "bottomRight"] as const;
const STROKE = 4;

const styles = StyleSheet.create({
  overlay: { flex: 1 },
  mask: { flex: 1, alignItems: "center", backgroundColor: `${Colors.black}A0` },
  middle: { flexDirection: "row" },
  help: { maxWidth: "60%", marginTop: 4 * baseUnit },
  corner: { position: "absolute", width: 70, height: 70 },
  topLeft: { top: 0, left: 0, borderTopWidth: STROKE, borderLeftWidth: STROKE },
  topRight: { top: 0, right: 0, borderTopWidth: STROKE, borderRightWidth: STROKE },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: STROKE, borderLeftWidth: STROKE },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: STROKE, borderRightWidth: STROKE },
});
