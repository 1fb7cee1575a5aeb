import { StyleSheet } from "react-native";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

/** Says what is missing from a field, or what will come. */
export const AsideText = (props: ThemedTextProps) => (
  <ThemedText color="textSupporting" size="Small" {...props} style={[styles.text, props.style]} />
);

const styles = StyleSheet.create({ text: { fontStyle: "italic" } });
