import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { borderWidth } from "#/theme/Dimensions";

/** Every row of the filter screen, with all that it opens. */
export const { filterRowStyle } = StyleSheet.create({
  filterRowStyle: {
    backgroundColor: Colors.backgroundDefault,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
});
