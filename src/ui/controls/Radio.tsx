import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { borderWidth } from "#/theme/Dimensions";
import type { MarkProps } from "#/ui/controls/CheckBox";

export interface RadioProps extends MarkProps {
  style?: StyleProp<ViewStyle>;
}

/** Only the mark. The pressable element around it has the role and the state. */
export function Radio({ isChecked, size, style }: RadioProps) {
  return (
    <View style={[styles.circle, disc(size), isChecked && styles.checked, style]}>
      {isChecked && <View style={[styles.dot, disc(Math.round(size / 3))]} />}
    </View>
  );
}

const disc = (size: number) => ({ width: size, height: size, borderRadius: Math.ceil(size / 2) });

const styles = StyleSheet.create({
  circle: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth,
    borderColor: Colors.borderDefault,
  },
  checked: { backgroundColor: Colors.accent, borderColor: Colors.accent },
  dot: { backgroundColor: Colors.backgroundDefault },
});
