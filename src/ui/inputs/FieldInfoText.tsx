import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ErrorMark } from "#/ui/containers/errorMarks";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  errorText?: string;
  warningText?: string;
  children?: ReactNode;
}

/** The text under a field: its error, else its warning, else the children. */
export function FieldInfoText({ errorText, warningText, children }: Props) {
  const warning = errorText || warningText;
  const otherColor = warningText ? "important" : "textSupporting";
  if (!warning && !children) return null;
  return (
    <>
      {!!errorText && <ErrorMark />}
      <ThemedText
        accessibilityLiveRegion="polite"
        color={errorText ? "error" : otherColor}
        size="Tiny"
        weight={warning ? "SemiBold" : "Normal"}
        style={styles.text}
      >
        {warning || children}
      </ThemedText>
    </>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 0.5 * baseUnit } });
