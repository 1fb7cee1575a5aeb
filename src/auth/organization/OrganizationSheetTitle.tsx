/*
 * Renders a centred heading whose colour and padding are fixed, so that callers choose only its
 * content, size and weight.
 */
import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

/** The title above a list of `OrganizationRow`s. */
export const OrganizationSheetTitle = (props: Pick<ThemedTextProps, "children" | "size" | "weight">) => (
  <ThemedText {...props} role="heading" color="textDefault" textAlign="center" style={styles.title} />
);

const styles = StyleSheet.create({ title: { paddingBottom: 1.5 * baseUnit } });
