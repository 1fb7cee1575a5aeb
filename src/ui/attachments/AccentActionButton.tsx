/*
 * Provides a tinted button with an optional icon and spinner, and exports it with icon sizes
 * attached as properties, so callers can size an icon to suit the button without a further import.
 * The button keeps no state; `loading` and the layout flags come from the caller. The flags
 * combine freely, as each one only adds a style on top of the base.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  icon?: ReactNode;
  /**
   * Puts a small spinner before the icon, which stays visible, and reports the button as busy to
   * assistive technology. `onPress` stays attached meanwhile.
   */
  loading?: boolean;
  /** Takes the free width of its row. */
  isFlex?: boolean;
  /**
   * Cuts the vertical padding from 3 base units to 0.5 and sets a minimum height of 7 units, so
   * the button stays tall enough for a single line.
   */
  isSlim?: boolean;
  /** The icon above the text. */
  isVertical?: boolean;
  onPress?: () => void;
}

/** A wide, tinted button that starts something: a pick, a new entry. */
function ActionButton({
  text,
  icon,
  loading = false,
  isFlex = false,
  isSlim = false,
  isVertical = false,
  onPress,
}: Props) {
  // Later styles win in the array: `slim` replaces the base padding, and `vertical` replaces the
  // row direction and narrows the gap from 1.5 units to 1.
  return (
    <Touchable
      aria-busy={loading}
      activeOpacity={1}
      underlayColor={Colors.lightGray}
      style={[styles.button, isSlim && styles.slim, isFlex && styles.flex, isVertical && styles.vertical]}
      onPress={onPress}
    >
      {loading && <Loader size="small" />}
      {icon && <View>{icon}</View>}
      <ThemedText color="textEmphasis" size="Medium" weight="SemiBold" textAlign="center" style={styles.text}>
        {text}
      </ThemedText>
    </Touchable>
  );
}

/**
 * `flexShrink` on the text lets a long label wrap beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 1.5 * baseUnit,
    paddingVertical: 3 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    borderRadius,
    backgroundColor: Colors.accentTint,
  },
  slim: { minHeight: 7 * baseUnit, paddingVertical: 0.5 * baseUnit },
  flex: { flex: 1 },
  vertical: { flexDirection: "column", gap: baseUnit },
  text: { flexShrink: 1 },
});

/** Its sizes for icons: `<PlusIcon {...AccentActionButton.createIconStyle} />`. */
export const AccentActionButton = Object.assign(ActionButton, {
  cameraIconStyle: { width: 24, height: 20 },
  createIconStyle: { width: 25, height: 25 },
});
