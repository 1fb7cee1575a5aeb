import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  icon?: IconComponent;
  text: string;
  /** Below the text. */
  children?: ReactNode;
}

/** Stands in a section that has no rows. */
export function EmptyListRow({ icon: Icon, text, children }: Props) {
  return (
    <View style={styles.row}>
      {Icon && <Icon />}
      <ThemedText size="Small" color="textSupporting" textAlign="center">
        {text}
      </ThemedText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: "center",
    gap: baseUnit,
    paddingHorizontal: 4 * baseUnit,
    paddingVertical: 3 * baseUnit,
  },
});
