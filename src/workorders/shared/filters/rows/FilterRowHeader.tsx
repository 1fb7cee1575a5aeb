import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";

export interface FilterRowHeaderProps {
  title: string;
  /** A text, or a control in its place. */
  value?: ReactNode;
  /** "details" leads to another screen. */
  icon: "none" | "closed" | "open" | "details";
  /** Drawn quietly: what is filtered stands out. */
  isDefaultValue?: boolean;
}

const directions = { closed: "down", open: "up", details: "right" } as const;

export function FilterRowHeader({ title, value, icon, isDefaultValue = false }: FilterRowHeaderProps) {
  const isText = typeof value === "string";
  const isQuiet = isDefaultValue || !value;
  return (
    <View style={styles.row}>
      {/* An open row heads its options, which look like rows themselves. */}
      <ThemedText
        color="textDefault"
        size="Normal"
        weight={icon === "open" ? "SemiBold" : "Normal"}
        style={styles.title}
      >
        {title}
      </ThemedText>
      {isText ? (
        <ThemedText
          numberOfLines={1}
          textAlign="right"
          size="Small"
          color={isDefaultValue ? "textSupporting" : "textEmphasis"}
          weight={isDefaultValue ? "Normal" : "Medium"}
          style={styles.value}
        >
          {value}
        </ThemedText>
      ) : (
        <View style={styles.control}>{value}</View>
      )}
      {icon !== "none" && (
        <View style={styles.icon}>
          <Chevron direction={directions[icon]} fill={isQuiet ? Colors.iconDefault : Colors.iconEmphasis} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 7 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: baseUnit,
  },
  title: { flexShrink: 1 },
  // Long titles take a second line and leave the value its place.
  value: { flex: 1, minWidth: "30%", marginLeft: 2 * baseUnit },
  control: { flexGrow: 1, alignItems: "flex-end", marginLeft: 2 * baseUnit },
  // As wide as the chevron is whichever way it points.
  icon: { width: 2 * baseUnit, marginLeft: baseUnit, alignItems: "center" },
});
