import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";

/** Shared by the lists of entities. */
export const ListScrollViewStyles = StyleSheet.create({
  scrollView: { backgroundColor: Colors.backgroundDefault },
});
