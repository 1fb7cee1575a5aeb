/*
 * Draws two filled bars of equal size, each 2.5 wide and 12 tall.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PauseIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M7 6h2.5v12H7zM14.5 6H17v12h-2.5z" fill="currentColor" />
    </Icon>
  );
}
