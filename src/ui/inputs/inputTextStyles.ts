import { StyleSheet } from "react-native";
import { growingInput, plainInput } from "#/platform/inputStyles";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";
import { Fonts } from "#/ui/theme/Fonts";

/** The text of the boxed and the row input. */
export const inputTextStyles = StyleSheet.create({
  text: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 1.5 * Dimensions.baseUnit,
    paddingHorizontal: 0,
    color: Colors.textDefault,
    fontSize: Fonts.sizeNormal,
    ...plainInput,
  },
  multiline: { textAlignVertical: "top", ...growingInput },
  /** A margin, since the padding of a long text scrolls away with it. */
  withCounter: { marginBottom: 1.5 * Dimensions.baseUnit },
});
