import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";

/** What a field looks like, the same in the editor and where it is filled in. */
export const fieldStyles = StyleSheet.create({
  box: {
    gap: baseUnit,
    padding: 14,
    borderWidth: 1,
    borderColor: Colors.borderDefault,
    borderRadius,
    backgroundColor: Colors.backgroundDefault,
  },
  /** The content stays where it is as the border grows. */
  focusedBox: { padding: 13, borderWidth: 2, borderColor: Colors.accent },
  /** An input, or one choice. */
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: 1.5 * baseUnit,
    minHeight: 6 * baseUnit,
    paddingHorizontal: 1.5 * baseUnit,
    borderWidth: 1,
    borderColor: Colors.borderDefault,
    borderRadius,
  },
  /** An input that brings no room of its own. */
  bareInput: { paddingHorizontal: 0, backgroundColor: "transparent" },
  lineText: { flex: 1, paddingVertical: baseUnit },
  emptyText: { fontStyle: "italic" },
  faded: { opacity: 0.4 },
});
