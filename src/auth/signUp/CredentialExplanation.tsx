import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";

/** Says why the phone number or e-mail address is needed. */
export const CredentialExplanation = ({ children }: { children: string }) => (
  <ThemedText
    color="textDefault"
    size="VerySmall"
    lineHeightMultiple={1.4}
    textAlign="center"
    style={styles.text}
  >
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({ text: { marginTop: 4 * baseUnit } });
