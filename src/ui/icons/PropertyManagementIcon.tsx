/*
 * Draws a building on a ground line, with a doorway and four near-zero strokes as its windows.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PropertyManagementIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M5.5 20.5V5A1.5 1.5 0 0 1 7 3.5h10A1.5 1.5 0 0 1 18.5 5v15.5M3 20.5h18M10 20.5V16.5h4v4M9.5 8v.01M14.5 8v.01M9.5 12v.01M14.5 12v.01" />
    </Icon>
  );
}
