import { useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { PrependImage } from "#/ui/inputs/PrependImage";
import { RowTextInput, type RowTextInputProps } from "#/ui/inputs/RowTextInput";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";

/** Of a letter, on average, as a part of the font size. */
const LETTER_WIDTH = 0.52;

/** Its looks are its own: the caller's styles don't reach it. A long placeholder gets smaller until it fits. */
export function UnderlineTextInput(props: RowTextInputProps) {
  const { value, placeholder = "" } = props;
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(Infinity);
  const fittingSize = width / (LETTER_WIDTH * placeholder.length * fontScale);
  return (
    <RowTextInput
      {...props}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      showBottomBorder
      showTopBorderError={false}
      rowStyle={styles.row}
      rowFocusedStyle={styles.focusedRow}
      infoTextWrapperStyle={styles.infoWrapper}
      style={[
        { minHeight: 1.2 * Fonts.sizeBigger * fontScale + 3 * Dimensions.baseUnit },
        { fontSize: value ? Fonts.sizeBigger : Math.min(Fonts.sizeBigger, fittingSize) },
      ]}
    />
  );
}

UnderlineTextInput.PrependImage = PrependImage;

const styles = StyleSheet.create({
  /** The line and the margin below it are always 2 points high together: the text stays where it is. */
  row: { borderTopWidth: 0, paddingHorizontal: 0, marginBottom: 2 - Dimensions.borderWidth },
  focusedRow: { borderBottomWidth: 2, borderBottomColor: Colors.accent, marginBottom: 0 },
  infoWrapper: { paddingHorizontal: 0 },
});
