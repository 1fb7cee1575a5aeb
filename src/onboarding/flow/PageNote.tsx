import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  children: string | undefined;
  isError?: boolean;
}

/** A centred remark below a step's content; nothing without a text. */
export function PageNote({ children, isError = false }: Props) {
  if (!children) return null;
  return (
    <ThemedText
      role={isError ? "alert" : undefined}
      color={isError ? "error" : "textSupporting"}
      size="Medium"
      textAlign="center"
      style={styles.note}
    >
      {children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ note: { margin: 2 * baseUnit } });
