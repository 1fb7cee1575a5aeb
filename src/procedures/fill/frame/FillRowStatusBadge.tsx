import { StyleSheet, View } from "react-native";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { Colors } from "#/theme/Colors";
import { ChevronIcon } from "#/ui/icons/actions";
import { CheckmarkIcon } from "#/ui/icons/states";

export function FillRowStatusBadge({ isFilled, isSkipped }: KindRowProps) {
  if (!isFilled && !isSkipped) return null;
  return (
    <View style={[styles.badge, isFilled && styles.filled]}>
      {isFilled ? (
        <CheckmarkIcon size={12} fill={Colors.iconEmphasis} />
      ) : (
        <ChevronIcon size={10} fill={Colors.mediumGray} />
      )}
    </View>
  );
}

const SIZE = 22;

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -8,
    right: -8,
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: SIZE / 2,
    borderColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
  filled: { borderColor: Colors.accent },
});
