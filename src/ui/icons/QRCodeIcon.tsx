/*
 * Draws a scan frame of four corner brackets around a simplified code: three filled squares, with
 * four dots in the lower right quarter where a fourth would sit.
 */
import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function QRCodeIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} naturalFill={Colors.accent} {...props}>
      <Path d="M3.5 7.5V5A1.5 1.5 0 0 1 5 3.5h2.5M16.5 3.5H19A1.5 1.5 0 0 1 20.5 5v2.5M20.5 16.5V19a1.5 1.5 0 0 1-1.5 1.5h-2.5M7.5 20.5H5A1.5 1.5 0 0 1 3.5 19v-2.5M13.5 13.5v.01M16.5 16.5v.01M16.5 13.5v.01M13.5 16.5v.01" />
      <Path d="M8 8h2v2H8zM14 8h2v2h-2zM8 14h2v2H8z" fill="currentColor" />
    </Icon>
  );
}
