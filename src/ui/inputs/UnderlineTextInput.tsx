import { StyleSheet } from "react-native";
import { PrependImage } from "#/ui/inputs/PrependImage";
import { RowTextInput, type RowTextInputProps } from "#/ui/inputs/RowTextInput";
import { Colors } from "#/ui/theme/Colors";
import { Dimensions } from "#/ui/theme/Dimensions";
import { Fonts } from "#/ui/theme/Fonts";

/** Its looks are its own: the caller's styles don't reach it. */
export function UnderlineTextInput(props: RowTextInputProps) {
  return (
    <RowTextInput
      {...props}
      showBottomBorder
      showTopBorderError={false}
      rowStyle={styles.row}
      rowFocusedStyle={styles.focusedRow}
      infoTextWrapperStyle={styles.infoWrapper}
      style={styles.text}
    />
  );
}

UnderlineTextInput.PrependImage = PrependImage;

const styles = StyleSheet.create({
  /** The line and the margin below it are always 2 points high together: the text stays where it is. */
  row: { borderTopWidth: 0, paddingHorizontal: 0, marginBottom: 2 - Dimensions.borderWidth },
  focusedRow: { borderBottomWidth: 2, borderBottomColor: Colors.accent, marginBottom: 0 },
  infoWrapper: { paddingHorizontal: 0 },
  text: { fontSize: Fonts.sizeBigger },
});
