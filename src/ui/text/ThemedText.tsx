import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { type ColorName, Colors } from "#/theme/Colors";
import { Fonts } from "#/theme/Fonts";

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

/** Browsers apply registered styles much faster than new ones. Registered on first use: most are never used. */
function registerOnUse<Name>(makeStyle: (name: Name) => TextStyle): (name: Name) => TextStyle {
  const registered = new Map<Name, TextStyle>();
  return (name) => {
    const style = registered.get(name) ?? StyleSheet.create({ style: makeStyle(name) }).style;
    registered.set(name, style);
    return style;
  };
}

const getColorStyle = registerOnUse((name: ColorName) => ({ color: Colors[name] }));
const getSizeStyle = registerOnUse((name: keyof typeof fontSizes) => ({ fontSize: fontSizes[name] }));
const getWeightStyle = registerOnUse((name: keyof typeof fontWeights) => ({ fontWeight: fontWeights[name] }));

/** A text that can be pressed is a `PressableText`. */
export interface ThemedTextProps extends Omit<TextProps, "onPress"> {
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
  // TalkBack goes by no role.
  const isNews = props.role === "alert" || props.role === "status";
  return (
    <Text
      accessibilityLiveRegion={isNews ? "polite" : undefined}
      {...props}
      style={[
        color && getColorStyle(color),
        size && getSizeStyle(size),
        size && lineHeightMultiple !== undefined && { lineHeight: fontSizes[size] * lineHeightMultiple },
        weight && getWeightStyle(weight),
        textAlign && { textAlign },
        style,
      ]}
    />
  );
}
