import { Children, createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { borderWidth } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";

interface Props {
  children: ReactNode;
}

/**
 * Whether a line parts the row from its neighbour. What holds the rows knows: `Rows`, or a list. The row draws it, because
 * its kind decides where the line begins. Undefined for a row by itself.
 */
export const RowLineContext = createContext<boolean | undefined>(undefined);

/** Rows with lines between them. Some draw theirs above, others below: at both ends, whichever is there, it is cut off. */
export const Rows = ({ children }: Props) => (
  <View style={styles.frame}>
    <View style={styles.rows}>
      <RowLineContext value>{children}</RowLineContext>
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
  rows: { marginVertical: -borderWidth },
});
