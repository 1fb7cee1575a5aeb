import { type RefObject, useState } from "react";
import { type StyleProp, StyleSheet, Text, type TextInputProps, View, type ViewStyle } from "react-native";
import { growingInput, plainInput } from "#/platform/controls/inputStyles";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { useFittingFontSize } from "#/ui/inputs/useFittingFontSize";
import { TextInput } from "#/ui/inputs/TextInput";

interface Props extends TextInputProps {
  errorText?: string;
  inputRef?: RefObject<TextInput | null>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** Its placeholder moves up onto the border, as a label, while the input has the focus or a value. */
export function FloatingLabelTextInput({
  placeholder,
  value,
  errorText,
  inputRef,
  style,
  rowStyle,
  autoFocus,
  multiline,
  onFocus,
  onBlur,
  ...props
}: Props) {
  const [isFocused, setFocused] = useState(autoFocus === true);
  // A placeholder that doesn't fit gets smaller. In a multiline input it takes several lines instead.
  const shown = isFocused || multiline ? {} : { value, placeholder };
  const { fontSize, lineHeight, onLayout } = useFittingFontSize(shown, Fonts.sizeNormal);
  return (
    <View style={styles.container}>
      <View
        style={[
          styles.box,
          isFocused && styles.focusedBox,
          rowStyle,
          errorText && { borderColor: Colors.error },
        ]}
      >
        <TextInput
          aria-label={placeholder}
          underlineColorAndroid="transparent"
          selectionColor={`${Colors.accent}AA`}
          onLayout={onLayout}
          {...props}
          ref={inputRef}
          value={value}
          autoFocus={autoFocus}
          multiline={multiline}
          // A blank: after an empty placeholder some devices go on showing the last one.
          placeholder={isFocused ? " " : placeholder}
          placeholderTextColor={errorText ? Colors.error : Colors.textSupporting}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.text,
            { fontSize, minHeight: lineHeight + 2 * BOTTOM_PADDING - TOP_PADDING },
            multiline && styles.multiline,
            style,
          ]}
        />
        {(isFocused || value) && placeholder ? (
          <Text
            // Screen readers read the input's own label.
            aria-hidden
            numberOfLines={1}
            maxFontSizeMultiplier={2}
            style={[
              styles.label,
              isFocused && { color: Colors.textEmphasis },
              errorText && { color: Colors.error },
            ]}
          >
            {placeholder}
          </Text>
        ) : null}
      </View>
      {errorText ? (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {errorText}
        </Text>
      ) : null}
    </View>
  );
}

const TOP_PADDING = baseUnit + 2;
const BOTTOM_PADDING = isAndroid ? 12 : 16;

const styles = StyleSheet.create({
  container: { margin: -1 },
  box: {
    flexDirection: "row",
    paddingHorizontal: 2 * baseUnit,
    paddingTop: TOP_PADDING,
    margin: 1,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderDefault,
  },
  focusedBox: { borderWidth: 2, borderColor: Colors.accent, margin: 0 },
  text: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 0,
    paddingTop: BOTTOM_PADDING - TOP_PADDING,
    paddingBottom: BOTTOM_PADDING,
    backgroundColor: "transparent",
    color: Colors.textEmphasis,
    ...plainInput,
  },
  multiline: { textAlignVertical: "top", ...growingInput },
  label: {
    position: "absolute",
    top: -2 * (baseUnit - 2),
    left: baseUnit,
    maxWidth: "100%",
    paddingVertical: 2,
    paddingHorizontal: baseUnit,
    backgroundColor: Colors.backgroundDefault,
    color: Colors.textSupporting,
    fontSize: Fonts.sizeSmall,
  },
  error: {
    marginTop: 4,
    color: Colors.error,
    fontSize: Fonts.sizeSmall,
    fontWeight: Fonts.weightSemiBold,
  },
});
