import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";

/** Every row of the filter screen, with all that it opens. */
export const { filterRowStyle } = StyleSheet.create({
  filterRowStyle: {
    backgroundColor: Colors.backgroundDefault,
    borderBottomWidth: Dimensions.borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
});
