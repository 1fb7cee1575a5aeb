import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle } from "react-native";
import { growingInput, plainInput } from "#/platform/controls/inputStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";

const VERTICAL_PADDING = 1.5 * baseUnit;
const LINE_HEIGHT = 1.2 * Fonts.sizeNormal;

/** The text style that `BorderedTextInput` and `RowTextInput` share. */
export const getInputTextStyle = (
  { multiline, numberOfLines = 1 }: TextInputProps,
  hasCounter: boolean,
): StyleProp<TextStyle> => [
  styles.text,
  multiline && styles.multiline,
  multiline && { minHeight: numberOfLines * LINE_HEIGHT + 2 * VERTICAL_PADDING },
  hasCounter && styles.withCounter,
];

const styles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    paddingVertical: VERTICAL_PADDING,
    paddingHorizontal: 0,
    color: Colors.textDefault,
    fontSize: Fonts.sizeNormal,
    ...plainInput,
  },
  multiline: { textAlignVertical: "top", ...growingInput },
  /** Room for the counter. Not padding, which scrolls away with a long text. */
  withCounter: { marginBottom: 1.5 * baseUnit },
});
