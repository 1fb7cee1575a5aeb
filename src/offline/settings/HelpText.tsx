import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

/** Under the label and value of a row. */
export const HelpText = ({ children }: { children: string }) => (
  <ThemedText color="textSupporting" size="Smaller" style={styles.text}>
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({ text: { marginTop: baseUnit / 2 } });
