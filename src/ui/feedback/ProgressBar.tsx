import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type ColorName, Colors } from "#/theme/Colors";

interface Props {
  /** From 0 to 1. */
  progress: number;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, color = "black", style }: Props) {
  const percent = Math.round(100 * progress);
  return (
    <View
      role="progressbar"
      aria-label={`${percent}%`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, style]}
    >
      <View style={[styles.bar, { width: `${percent}%`, backgroundColor: Colors[color] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 6,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: Colors.backgroundShadeLegacy,
  },
  bar: { height: "100%", borderRadius: 8 },
});
