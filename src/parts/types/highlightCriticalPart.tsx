import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { ThemedText } from "#/ui/text/ThemedText";

const criticalPartTypeLabel = "Critical";

const isCritical = (label: string) => label.toLowerCase() === criticalPartTypeLabel.toLowerCase();

/** Draws the label of a type. "Critical" stands out. */
export const highlightCriticalPart = (label: string): ReactNode =>
  isCritical(label) ? (
    <ThemedText color="important" weight="SemiBold">
      {label}
    </ThemedText>
  ) : (
    label
  );

export const highlightCriticalPartPickedValueStyle = (label: string) => isCritical(label) && styles.chip;

const styles = StyleSheet.create({ chip: { backgroundColor: Colors.importantTint } });
