/*
 * Draws a house in outline, with the door as a second path that stands on the base line at y 20.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OverviewTabIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4 10.5 12 4l8 6.5V18.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z" />
      <Path d="M9.5 20v-5.5h5V20" />
    </Icon>
  );
}
