/*
 * Centres its children in a column that fills the parent and puts two base units between them, so
 * they need no margins of their own.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";

interface Props {
  children: ReactNode;
}

/** The layout of screens on which the person just waits. */
export const CenteredColumn = ({ children }: Props) => <View style={styles.column}>{children}</View>;

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    padding: 3 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
});
