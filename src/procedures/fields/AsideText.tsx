import { StyleSheet } from "react-native";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

/** A remark in a field, such as that its answer is missing. */
export const AsideText = (props: ThemedTextProps) => (
  <ThemedText color="textSupporting" size="Small" {...props} style={[styles.text, props.style]} />
);

const styles = StyleSheet.create({ text: { fontStyle: "italic" } });
