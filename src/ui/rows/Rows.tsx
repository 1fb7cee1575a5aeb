import { Children, createContext, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { borderWidth } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";
import { cutOff } from "#/ui/rows/cutOff";

interface Props {
  children: ReactNode;
}

/**
 * Whether a line parts the row from its neighbour. What holds the rows knows: `Rows`, or a list. The row draws it, because
 * its kind decides where the line begins. A row by itself has none.
 */
export const RowLineContext = createContext(false);

/** Lies over the last line of what is above, so that there are never two; at the top of a list it is cut off. */
export const lineAbove = {
  marginTop: -borderWidth,
  borderTopWidth: borderWidth,
  borderTopColor: Colors.borderDefault,
} as const;

/**
 * Rows with lines between them. Those of forms (`SectionRow`, `RowTextInput`) draw theirs above, those of lists below: at
 * both ends, whichever is there, it is cut off. Where the two sorts meet there would be two lines or none.
 */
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
  frame: cutOff,
  rows: { marginVertical: -borderWidth },
});
