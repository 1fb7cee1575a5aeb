import type { ReactNode } from "react";
import { PixelRatio, StyleSheet, Text, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ErrorMark } from "#/ui/containers/errorMarks";
import { getInputTextStyle } from "#/ui/inputs/getInputTextStyle";
import { InputTextCounter } from "#/ui/inputs/InputTextCounter";
import { PrependImage } from "#/ui/inputs/PrependImage";
import { type BasicInputProps, useInputBasics } from "#/ui/inputs/useInputBasics";
import { TextInput } from "#/ui/inputs/TextInput";

interface Props extends BasicInputProps {
  helpText?: string;
  warningText?: string;
  errorText?: string;
  /** Replaces the colours of focus, warning and error too. */
  borderColor?: string;
  prepend?: ReactNode;
  append?: ReactNode;
}

/** A unit or a currency sign can be given as plain text. */
const asElement = (affix: ReactNode) =>
  typeof affix === "string" ? <Text style={styles.affix}>{affix}</Text> : affix;

export function BorderedTextInput({
  helpText,
  warningText,
  errorText,
  borderColor,
  prepend,
  append,
  style,
  ...props
}: Props) {
  const { isFocused, input, charsLeft } = useInputBasics(props);
  const info = errorText || warningText || helpText;
  return (
    <>
      <View
        style={[
          styles.row,
          (isFocused || warningText || errorText) && styles.thick,
          isFocused && { borderColor: Colors.accent },
          warningText && { borderColor: Colors.important },
          errorText && { borderColor: Colors.error },
          input.editable === false && styles.readOnly,
          borderColor !== undefined && { borderColor },
          !!append && styles.wrapping,
        ]}
      >
        {asElement(prepend)}
        <TextInput
          {...input}
          // Only the style needs it: Android takes it for the most lines, and the field would stop growing.
          numberOfLines={undefined}
          style={[getInputTextStyle(input, charsLeft !== undefined), !!append && styles.number, style]}
        />
        {asElement(append)}
        {charsLeft !== undefined && <InputTextCounter charsLeft={charsLeft} />}
      </View>
      {!!errorText && <ErrorMark />}
      {info ? (
        <Text
          accessibilityLiveRegion="polite"
          style={[styles.info, warningText && styles.warning, errorText && styles.error]}
        >
          {info}
        </Text>
      ) : null}
    </>
  );
}

BorderedTextInput.PrependImage = PrependImage;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 1.5 * baseUnit,
    margin: 1,
    borderWidth: 1,
    borderRadius,
    borderColor: Colors.borderDefault,
    backgroundColor: Colors.backgroundDefault,
  },
  /** Large letters put a unit below its number, which would lose digits beside it. */
  wrapping: { flexWrap: "wrap" },
  number: { minWidth: 5 * baseUnit * PixelRatio.getFontScale() },
  /** The border grows into the margin, so that nothing around it moves. */
  thick: { borderWidth: 2, margin: 0 },
  readOnly: { backgroundColor: Colors.backgroundShadeLegacy, borderColor: Colors.backgroundShadeLegacy },
  affix: { marginHorizontal: 2, color: Colors.textSupporting, fontSize: Fonts.sizeNormal },
  info: {
    paddingTop: 0.5 * baseUnit,
    paddingBottom: 2 * baseUnit,
    color: Colors.textSupporting,
    fontSize: Fonts.sizeSmall,
  },
  warning: { color: Colors.important, fontWeight: Fonts.weightSemiBold },
  error: { color: Colors.red, fontWeight: Fonts.weightSemiBold },
});
