import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";

/** A frame for a `NoticeBox` between the blocks of a details screen. */
export const noticeBoxStyles = StyleSheet.create({
  archivedNoteContainer: {
    paddingBottom: 2 * Dimensions.baseUnit,
    backgroundColor: Colors.backgroundShadeLegacy,
  },
});
