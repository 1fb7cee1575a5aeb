import { StyleSheet } from "react-native";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";

/** Every row of the filter screen, with all that it opens. */
export const { filterRowStyle } = StyleSheet.create({
  filterRowStyle: {
    backgroundColor: Colors.backgroundDefault,
    borderBottomWidth: Dimensions.borderWidth,
    borderBottomColor: Colors.borderSubtle,
  },
});
