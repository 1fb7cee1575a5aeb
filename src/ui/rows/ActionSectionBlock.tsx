import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, useWindowDimensions, View } from "react-native";
import { isLargeDevice, LARGE_DEVICE_WRAPPER_WIDTH } from "#/platform/device/deviceClasses";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  text: string;
  textMaxLines?: number;
  subText?: ReactNode;
  SvgIcon?: IconComponent;
  color?: ColorValue;
  /** Of the disc behind the icon. */
  backgroundColor?: ColorValue;
  danger?: boolean;
  onPress?: () => void;
}

/** A tile with an icon over a text. Two of them fill a line. */
export function ActionSectionBlock({
  text,
  textMaxLines = 1,
  subText,
  SvgIcon,
  color = Colors.black,
  backgroundColor = Colors.lightPurple,
  danger,
  onPress,
}: Props) {
  const { width: windowWidth } = useWindowDimensions();
  const lineWidth = isLargeDevice(windowWidth) ? LARGE_DEVICE_WRAPPER_WIDTH : windowWidth;
  const textColor = danger ? "error" : "textDefault";
  return (
    <Touchable onPress={onPress} underlayColor={Colors.backgroundShadeLegacy}>
      <View style={[styles.tile, { width: lineWidth / 2 - 3 * baseUnit }]}>
        <View style={[styles.disc, { backgroundColor }]}>
          {SvgIcon && <SvgIcon size={22} fill={color} />}
        </View>
        <ThemedText
          numberOfLines={textMaxLines}
          textAlign="center"
          size="Normal"
          color={textColor}
          style={styles.text}
        >
          {text}
        </ThemedText>
        {typeof subText === "string" ? (
          <ThemedText numberOfLines={1} textAlign="center" size="Normal" color={textColor}>
            {subText}
          </ThemedText>
        ) : (
          subText
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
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
