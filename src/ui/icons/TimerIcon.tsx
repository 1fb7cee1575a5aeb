/*
 * Draws a stopwatch: a round face with one hand, a crown bar and a side button.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function TimerIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Circle cx={12} cy={13.5} r={7.5} />
      <Path d="M12 9.5v4M9.5 2.5h5M17.5 8 19 6.5" />
    </Icon>
  );
}
