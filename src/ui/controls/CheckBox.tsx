import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { borderWidth } from "#/theme/Dimensions";
import { CheckmarkIcon } from "#/ui/icons/states";

export interface MarkProps {
  isChecked: boolean;
  /** Width and height. */
  size: number;
}

/** Only the mark. The pressable element around it has the role and the state. */
export function CheckBox({ isChecked, size }: MarkProps) {
  return (
    <View style={[styles.square, { width: size, height: size }, isChecked && styles.checked]}>
      {isChecked && <CheckmarkIcon size={Math.round((size * 2) / 3)} fill={Colors.white} />}
    </View>
  );
}

/** The tick of a chosen row; unchecked it only keeps its place. */
export function CheckMark({ isChecked, size }: MarkProps) {
  return (
    <View style={[styles.square, styles.invisible, { width: size, height: size }]}>
      {isChecked && <CheckmarkIcon size={Math.round((size * 2) / 3)} fill={Colors.iconEmphasis} />}
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderWidth,
    borderColor: Colors.borderDefault,
  },
  checked: { backgroundColor: Colors.accent, borderColor: Colors.accent },
  invisible: { borderColor: "transparent" },
});
