import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { type ColorName, Colors } from "#/ui/theme/Colors";
import { Fonts } from "#/ui/theme/Fonts";

/** "VeryBig" and "Bigger" are one step smaller than the fonts of these names. */
const fontSizes = {
  VeryHuge: Fonts.sizeVeryHuge,
  Huge: Fonts.sizeHuge,
  VeryBig: Fonts.sizeBigger,
  Bigger: Fonts.sizeBig,
  Big: Fonts.sizeBig,
  Large: Fonts.sizeLarge,
  Normal: Fonts.sizeNormal,
  Medium: Fonts.sizeMedium,
  Small: Fonts.sizeSmall,
  Smaller: Fonts.sizeSmaller,
  VerySmall: Fonts.sizeVerySmall,
  Tiny: Fonts.sizeTiny,
  ReallyTiny: Fonts.sizeReallyTiny,
};

const fontWeights = {
  Normal: Fonts.weightNormal,
  Medium: Fonts.weightMedium,
  SemiBold: Fonts.weightSemiBold,
};

/** Registered styles cost a browser a fraction of those made for each text. */
const register = <Value,>(
  values: Readonly<Record<string, Value>>,
  makeStyle: (value: Value) => TextStyle,
): Readonly<Record<string, TextStyle | undefined>> =>
  StyleSheet.create(
    Object.fromEntries(Object.entries(values).map(([name, value]) => [name, makeStyle(value)])),
  );

const colorStyles = register(Colors, (color) => ({ color }));
const sizeStyles = register(fontSizes, (fontSize) => ({ fontSize }));
const weightStyles = register(fontWeights, (fontWeight) => ({ fontWeight }));

export interface ThemedTextProps extends TextProps {
  color?: ColorName;
  size?: keyof typeof fontSizes;
  weight?: keyof typeof fontWeights;
  textAlign?: TextStyle["textAlign"];
  /** Line height as a multiple of the font size; needs a `size`. */
  lineHeightMultiple?: number;
}

/** Text in the colours, sizes and weights of the theme. What isn't given comes from the text around it. */
export function ThemedText({
  color,
  size,
  weight,
  textAlign,
  lineHeightMultiple,
  style,
  ...props
}: ThemedTextProps) {
  return (
    <Text
      {...props}
      style={[
        color && colorStyles[color],
        size && sizeStyles[size],
        size && lineHeightMultiple !== undefined && { lineHeight: fontSizes[size] * lineHeightMultiple },
        weight && weightStyles[weight],
        textAlign && { textAlign },
        style,
      ]}
    />
  );
}
