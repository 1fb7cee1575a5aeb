import type { RefObject } from "react";
import { StyleSheet, type TextInput } from "react-native";
import type { Credential } from "#/auth/shared/useCredential";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  value: Credential;
  /** Gets the focus after the switch. */
  inputRef: RefObject<TextInput | null>;
}

/** Switches the field between phone number and e-mail address. */
export const CredentialTypeLink = ({ text, value, inputRef }: Props) => (
  <Touchable
    hitSlop={12}
    style={styles.link}
    onPress={() => {
      value.switchType();
      setTimeout(() => inputRef.current?.focus(), 300);
    }}
  >
    <ThemedText color="textEmphasis" size="VerySmall" textAlign="center">
      {text}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({ link: { alignSelf: "center", marginTop: 6 * baseUnit } });
