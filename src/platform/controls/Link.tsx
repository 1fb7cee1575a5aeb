import { StyleSheet, Text } from "react-native";
import { openAddress } from "#/platform/links/openAddress";

export interface LinkProps {
  address: string;
  children: string;
}

/** A link in the midst of a text, in its font and colour. */
export const Link = ({ address, children }: LinkProps) => (
  <Text
    role="link"
    style={styles.link}
    onPress={() => {
      // No app on this device can open it, and the person sees that nothing opens.
      openAddress(address).catch(() => {});
    }}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
