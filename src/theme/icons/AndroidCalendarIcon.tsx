/*
 * Draws a calendar page in outline through the shared Icon frame. It is white until the caller
 * passes a `fill`, which wins.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function AndroidCalendarIcon(props: IconProps) {
  return (
    <Icon naturalFill={Colors.white} {...props}>
      <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10.5h16M8.5 3.5v4M15.5 3.5v4" />
    </Icon>
  );
}
