/*
 * Draws one figure as a pressable card in one of two shapes. In a block the caption runs beneath
 * the icon and the number; in a row it stands under the number, beside the icon. It is built once
 * and placed in one of these two spots. While the figure loads, a spinner takes the number's place
 * and presses are off, so that no sheet opens from an unknown count.
 */
import { StyleSheet, View } from "react-native";
import { cardStyle } from "#/overview/page/cardStyle";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  Icon: IconComponent;
  iconColor: string;
  label: string;
  /**
   * Neither shown nor spoken while `loading`, so the parent can pass 0 until the real number is
   * there.
   */
  value: number;
  loading: boolean;
  /** Else a row, for narrow devices. */
  showAsBlock: boolean;
  onPress: () => void;
}

export function OverviewStatisticTile({
  Icon,
  iconColor,
  label,
  value,
  loading,
  showAsBlock,
  onPress,
}: Props) {
  const caption = (
    <ThemedText color="textDefault" size="Medium" numberOfLines={3}>
      {label}
    </ThemedText>
  );
  return (
    <Touchable
      aria-label={loading ? label : `${label}: ${value}`}
      disabled={loading}
      underlayColor={Colors.backgroundShadeLegacy}
      style={[styles.tile, showAsBlock && styles.block]}
      onPress={onPress}
    >
      <View style={styles.line}>
        <Icon size={showAsBlock ? 20 : 24} fill={iconColor} />
        <View style={styles.texts}>
          <View style={styles.value}>
            {loading ? (
              <Loader size="small" />
            ) : (
              <ThemedText color="textDefault" size="VeryBig" weight="SemiBold" numberOfLines={1}>
                {value}
              </ThemedText>
            )}
          </View>
          {!showAsBlock && caption}
        </View>
        <Chevron />
      </View>
      {showAsBlock && caption}
    </Touchable>
  );
}

/**
 * `value` has a minimum height, so that the change from spinner to number doesn't shift the
 * caption. `block` comes after `tile` in the style list and so replaces its centring and vertical
 * padding.
 */
const styles = StyleSheet.create({
  tile: {
    ...cardStyle,
    flex: 1,
    justifyContent: "center",
    paddingVertical: baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  block: { justifyContent: "space-between", paddingVertical: 2 * baseUnit },
  line: { flexDirection: "row", alignItems: "center", gap: baseUnit },
  texts: { flex: 1 },
  value: { minHeight: 4 * baseUnit, alignItems: "flex-start", justifyContent: "center" },
});
