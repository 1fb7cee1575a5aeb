import type { ReactNode } from "react";
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { isLargeDevice, LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";
import { ThemedText } from "#/ui/text/ThemedText";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import type { IconComponent, IconProps } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";

interface Props {
  text: string;
  textMaxLines?: number;
  textStyle?: StyleProp<TextStyle>;
  subText?: ReactNode;
  subTextMaxLines?: number;
  /** The icon as an element, or as a component that gets `color`. */
  SvgIconElement?: ReactNode;
  SvgIcon?: IconComponent;
  icon?: IconComponent;
  iconProps?: IconProps;
  color?: ColorValue;
  /** Of the disc behind the icon. */
  backgroundColor?: ColorValue;
  warning?: boolean;
  danger?: boolean;
  /** The left tile of a pair. */
  isOddBlock?: boolean;
  /** For the first line of tiles. */
  hideTopMargin?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A tile, two of which fill a line: an icon over a text. */
export function ActionSectionBlock({
  text,
  textMaxLines = 1,
  textStyle,
  subText,
  subTextMaxLines = 1,
  SvgIconElement,
  SvgIcon,
  icon: Picture,
  iconProps,
  color = Colors.black,
  backgroundColor = Colors.lightPurple,
  warning,
  danger,
  isOddBlock,
  hideTopMargin = false,
  style,
  onPress,
}: Props) {
  const { width: windowWidth } = useWindowDimensions();
  const lineWidth = isLargeDevice(windowWidth) ? LARGE_DEVICE_WRAPPER_WIDTH : windowWidth;
  const textColor = danger ? "error" : warning ? "warning" : "textDefault";
  return (
    <Touchable
      onPress={onPress}
      underlayColor={Colors.backgroundShadeLegacy}
      style={[!hideTopMargin && styles.marginTop, isOddBlock && styles.marginRight]}
    >
      <View style={[styles.tile, { width: lineWidth / 2 - 3 * baseUnit }, style]}>
        <View style={[styles.disc, { backgroundColor }]}>
          {SvgIconElement}
          {SvgIcon && <SvgIcon size={22} fill={color} />}
          {Picture && <Picture size={22} fill={color} {...iconProps} />}
        </View>
        <ThemedText
          numberOfLines={textMaxLines}
          textAlign="center"
          size="Normal"
          color={textColor}
          style={[styles.text, textStyle]}
        >
          {text}
        </ThemedText>
        {typeof subText === "string" ? (
          <ThemedText numberOfLines={subTextMaxLines} textAlign="center" size="Normal" color={textColor}>
            {subText}
          </ThemedText>
        ) : (
          subText
        )}
      </View>
    </Touchable>
  );
}

const { baseUnit } = Dimensions;

const styles = StyleSheet.create({
  marginTop: { marginTop: 2 * baseUnit },
  marginRight: { marginRight: 2 * baseUnit },
  tile: {
    minHeight: 16 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: baseUnit,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius: 6,
    backgroundColor: Colors.backgroundDefault,
  },
  disc: {
    width: 6 * baseUnit,
    height: 6 * baseUnit,
    borderRadius: 40,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { marginTop: baseUnit },
});
