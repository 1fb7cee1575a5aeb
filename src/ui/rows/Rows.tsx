import { Children, createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Dimensions } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";

interface Props {
  children: ReactNode;
}

/** Whether a row lies among others. */
export const AmongRowsContext = createContext(false);

/** Rows with lines between them. Each draws one above itself; that of the first, whichever it is, is cut off. */
export const Rows = ({ children }: Props) => (
  <View style={styles.frame}>
    <View style={styles.rows}>
      <AmongRowsContext value>{children}</AmongRowsContext>
    </View>
  </View>
);

/** Rows that belong together, with a gap above them. Nothing if there are none. */
export const RowGroup = ({ children }: Props) =>
  Children.toArray(children).length > 0 && (
    <>
      <Spacer.BackgroundShade />
      <Rows>{children}</Rows>
    </>
  );

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  rows: { marginTop: -Dimensions.borderWidth },
});
