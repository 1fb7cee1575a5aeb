import { memo } from "react";
import { type ColorValue, StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  label: string;
  /** Of the text. */
  color?: ColorValue;
  bgColor?: ColorValue;
  borderColor?: ColorValue;
  icon?: IconComponent;
}

/** A small pill with a word or two. */
export const LabelBadge = memo(function LabelBadgePill({
  label,
  color = Colors.textSupporting,
  bgColor: backgroundColor,
  borderColor,
  icon: Icon,
}: Props) {
  return (
    <View style={[styles.pill, !!backgroundColor && { backgroundColor }, !!borderColor && { borderColor }]}>
      {Icon && <Icon size={12} fill={color} />}
      <ThemedText size="VerySmall" numberOfLines={1} style={[styles.text, { color }]}>
        {label}
      </ThemedText>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    flexShrink: 1,
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
  },
  text: { flexShrink: 1 },
});
