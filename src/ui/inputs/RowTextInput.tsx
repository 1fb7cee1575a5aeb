import { type ReactNode, use } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { ErrorMark } from "#/ui/containers/errorMarks";
import { getInputTextStyle } from "#/ui/inputs/getInputTextStyle";
import { InputTextCounter } from "#/ui/inputs/InputTextCounter";
import { PrependImage } from "#/ui/inputs/PrependImage";
import { type BasicInputProps, useInputBasics } from "#/ui/inputs/useInputBasics";
import { RowLineContext } from "#/ui/rows/Rows";
import { TextInput } from "#/ui/inputs/TextInput";

export interface RowTextInputProps extends BasicInputProps {
  hintText?: string;
  warningText?: string;
  errorText?: string;
  /** true by default: an error or a warning colours the top border too. */
  showTopBorderError?: boolean;
  rowStyle?: StyleProp<ViewStyle>;
  rowFocusedStyle?: StyleProp<ViewStyle>;
  infoTextWrapperStyle?: StyleProp<ViewStyle>;
  prepend?: ReactNode;
  append?: ReactNode;
}

export function RowTextInput({
  hintText,
  warningText,
  errorText,
  showTopBorderError = true,
  rowStyle,
  rowFocusedStyle,
  infoTextWrapperStyle,
  prepend,
  append,
  style,
  ...props
}: RowTextInputProps) {
  const hasLine = use(RowLineContext);
  const { isFocused, input, charsLeft } = useInputBasics(props);
  const info = errorText || warningText;
  const infoColor = errorText ? Colors.error : Colors.important;
  return (
    <>
      <View
        style={[
          styles.row,
          hasLine && styles.topBorder,
          rowStyle,
          isFocused && rowFocusedStyle,
          info && showTopBorderError && { borderTopWidth: 2, borderTopColor: infoColor },
          info && { borderBottomWidth: 2, borderBottomColor: infoColor },
        ]}
      >
        {prepend}
        <TextInput {...input} style={[getInputTextStyle(input, charsLeft !== undefined), style]} />
        {append}
        {charsLeft !== undefined && <InputTextCounter charsLeft={charsLeft} />}
      </View>
      {hintText ? <Text style={styles.hint}>{hintText}</Text> : null}
      {info ? (
        <View style={[styles.infoWrapper, infoTextWrapperStyle]}>
          {!!errorText && <ErrorMark />}
          <Text accessibilityLiveRegion="polite" style={[styles.info, { color: infoColor }]}>
            {info}
          </Text>
        </View>
      ) : null}
    </>
  );
}

RowTextInput.PrependImage = PrependImage;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  // As the rows beside it draw theirs.
  topBorder: {
    marginHorizontal: baseUnit,
    paddingHorizontal: baseUnit,
    borderTopWidth: borderWidth,
    borderTopColor: Colors.borderSubtle,
  },
  hint: {
    paddingVertical: baseUnit,
    color: Colors.textSupporting,
    fontSize: Fonts.sizeTiny,
    fontStyle: "italic",
    lineHeight: 1.5 * Fonts.sizeTiny,
  },
  infoWrapper: {
    paddingHorizontal: 2 * baseUnit,
    paddingTop: 0.5 * baseUnit,
    paddingBottom: 2 * baseUnit,
  },
  info: {
    fontSize: Fonts.sizeSmaller,
    fontWeight: Fonts.weightSemiBold,
    lineHeight: 1.5 * Fonts.sizeSmaller,
  },
});
