import { StyleSheet } from "react-native";
import { Colors } from "#/ui/theme/Colors";

/** Shared by the lists of entities. */
export const ListScrollViewStyles = StyleSheet.create({
  scrollView: { backgroundColor: Colors.backgroundDefault },
});
