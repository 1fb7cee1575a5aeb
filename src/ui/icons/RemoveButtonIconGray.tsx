/*
 * Draws a cross on a light gray disc; the disc colour is fixed, while naturalFill can be
 * overridden through props.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function RemoveButtonIconGray(props: IconProps) {
  return (
    <Icon naturalFill={Colors.darkGray} {...props}>
      <Circle cx={12} cy={12} r={11} fill={Colors.lightGray} stroke="none" />
      <Path d="m8 8 8 8M16 8l-8 8" />
    </Icon>
  );
}
