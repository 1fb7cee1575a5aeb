/*
 * Draws a newspaper: a page with a framed block and a text line, and a folded strip on its left.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function VendorsIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M7.5 9H5a1.5 1.5 0 0 0-1.5 1.5V17.5a2 2 0 0 0 4 0V6A1.5 1.5 0 0 1 9 4.5h10A1.5 1.5 0 0 1 20.5 6v12a1.5 1.5 0 0 1-1.5 1.5H5.5M11 8h6v3.5h-6zM11 15.5h6" />
    </Icon>
  );
}
