/*
 * Draws a bell with a solid dot at its upper right; the bell's outline stops short of the dot.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ResumeNotificationsIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M17.5 12v4l1.5 2H5l1.5-2v-5.5a5.5 5.5 0 0 1 7-5.3M10.3 21h3.4" />
      <Circle cx={18} cy={6} r={2.5} fill="currentColor" stroke="none" />
    </Icon>
  );
}
