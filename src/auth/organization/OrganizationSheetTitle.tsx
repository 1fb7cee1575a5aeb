import { StyleSheet } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";

type Props = Pick<ThemedTextProps, "children" | "size" | "weight">;

/** The title above a list of `OrganizationRow`s. */
export const OrganizationSheetTitle = (props: Props) => (
  <ThemedText {...props} role="heading" color="textDefault" textAlign="center" style={styles.title} />
);

const styles = StyleSheet.create({ title: { paddingBottom: 1.5 * baseUnit } });
