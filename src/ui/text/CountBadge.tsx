import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  count?: number | null;
  /** A higher count shows as this number and a plus sign. */
  max?: number;
  hideIfZero?: boolean;
  danger?: boolean;
  /** The compact form, with a white ring. */
  v2?: boolean;
}

export function CountBadge({ count, max, hideIfZero, danger, v2 }: Props) {
  if (hideIfZero && !count) return null;
  return (
    <View style={[styles.badge, v2 && styles.compact, danger && styles.danger]}>
      <ThemedText
        color="textInverted"
        size={v2 ? "ReallyTiny" : "Tiny"}
        weight="SemiBold"
        textAlign="center"
        style={[styles.text, v2 && styles.compactText]}
      >
        {max && count && count > max ? `${max}+` : count}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    marginLeft: baseUnit,
    minWidth: 20,
    minHeight: 20,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.accent,
  },
  compact: {
    marginLeft: 0,
    minWidth: 16,
    minHeight: 16,
    borderWidth: 2,
    borderColor: Colors.backgroundDefault,
  },
  danger: { backgroundColor: Colors.danger },
  text: { marginHorizontal: 6, marginVertical: 1, includeFontPadding: false },
  compactText: { marginHorizontal: 4 },
});
