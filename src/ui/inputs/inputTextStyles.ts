import { StyleSheet } from "react-native";
import { growingInputStyle } from "#/platform/keyboard";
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
    // The border or the caret shows the focus.
    outlineWidth: 0,
  },
  multiline: { textAlignVertical: "top", ...growingInputStyle },
  withCounter: { paddingBottom: 3 * Dimensions.baseUnit },
});
