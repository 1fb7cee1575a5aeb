/*
 * Draws the calendar with its lower part, from y 11 to 20, painted solid and its header left in
 * outline. White unless `fill` is given.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function AndroidCalendarIconActive(props: IconProps) {
  return (
    <Icon naturalFill={Colors.white} {...props}>
      <Path fill="currentColor" d="M4 11h16v7.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z" />
      <Path d="M4 11V7a1.5 1.5 0 0 1 1.5-1.5h13A1.5 1.5 0 0 1 20 7v4M8.5 3.5v4M15.5 3.5v4" />
    </Icon>
  );
}
