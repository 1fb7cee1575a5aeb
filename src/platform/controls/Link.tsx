import { StyleSheet } from "react-native";
import { PressableText } from "#/platform/controls/PressableText";
import { openAddress } from "#/platform/links/openAddress";

export interface LinkProps {
  address: string;
  children: string;
}

/** A link in the midst of a text, in its font and colour. */
export const Link = ({ address, children }: LinkProps) => (
  <PressableText
    role="link"
    style={styles.link}
    onPress={() => {
      // No app on this device can open it, and the person sees that nothing opens.
      openAddress(address).catch(() => {});
    }}
  >
    {children}
  </PressableText>
);

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
