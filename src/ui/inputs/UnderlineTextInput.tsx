import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { PrependImage } from "#/ui/inputs/PrependImage";
import { RowTextInput, type RowTextInputProps } from "#/ui/inputs/RowTextInput";
import { useFittingFontSize } from "#/ui/inputs/useFittingFontSize";

/** Ignores the caller's styles. A long placeholder gets smaller until it fits. */
export function UnderlineTextInput(props: RowTextInputProps) {
  const { fontSize, lineHeight, onLayout } = useFittingFontSize(props, Fonts.sizeBigger);
  return (
    <RowTextInput
      {...props}
      onLayout={onLayout}
      showTopBorderError={false}
      rowStyle={styles.row}
      rowFocusedStyle={styles.focusedRow}
      infoTextWrapperStyle={styles.infoWrapper}
      style={{ fontSize, minHeight: lineHeight + 3 * baseUnit }}
    />
  );
}

UnderlineTextInput.PrependImage = PrependImage;

const styles = StyleSheet.create({
  /** The line and the margin below it are always 2 points high together, so that the text doesn't move on focus. */
  row: {
    borderTopWidth: 0,
    borderBottomWidth: borderWidth,
    borderBottomColor: Colors.borderDefault,
    paddingHorizontal: 0,
    marginBottom: 2 - borderWidth,
  },
  focusedRow: { borderBottomWidth: 2, borderBottomColor: Colors.accent, marginBottom: 0 },
  infoWrapper: { paddingHorizontal: 0 },
});
