import { StyleSheet } from "react-native";
import { ThemedText, type ThemedTextProps } from "#/ui/text/ThemedText";
import { Dimensions } from "#/theme/Dimensions";

type Props = Pick<ThemedTextProps, "children" | "size" | "weight">;

/** Above a list of `OrganizationRow`. */
export const OrganizationSheetTitle = (props: Props) => (
  <ThemedText {...props} role="heading" color="textDefault" textAlign="center" style={styles.title} />
);

const styles = StyleSheet.create({ title: { paddingBottom: 1.5 * Dimensions.baseUnit } });
