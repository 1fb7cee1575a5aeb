import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ThemedText } from "#/ui/text/ThemedText";
import { Dimensions } from "#/theme/Dimensions";

interface Props {
  errorText?: string;
  warningText?: string;
  children?: ReactNode;
}

/** What there is to say under a field: the worst first. */
export function FieldInfoText({ errorText, warningText, children }: Props) {
  const warning = errorText || warningText;
  const otherColor = warningText ? "important" : "textSupporting";
  if (!warning && !children) return null;
  return (
    <ThemedText
      aria-live="polite"
      color={errorText ? "error" : otherColor}
      size="Tiny"
      weight={warning ? "SemiBold" : "Normal"}
      style={styles.text}
    >
      {warning || children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 0.5 * Dimensions.baseUnit } });
