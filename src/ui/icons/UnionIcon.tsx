/*
 * Draws a pair of chevrons pointing up and down, with a one-unit margin inside the grid.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function UnionIcon(props: IconProps) {
  return (
    <Icon natural={[7, 10]} grid="8.5 7 7 10" {...props}>
      <Path d="M9.5 10.5 12 8l2.5 2.5M9.5 13.5 12 16l2.5-2.5" />
    </Icon>
  );
}
