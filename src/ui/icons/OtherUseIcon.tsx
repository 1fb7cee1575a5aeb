/*
 * Draws a clipboard whose outline breaks at the top for the clip, with two text lines, the second
 * one shorter.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OtherUseIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M9 5H6.5A1.5 1.5 0 0 0 5 6.5V19a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19V6.5A1.5 1.5 0 0 0 17.5 5H15M10 3.5h4a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1zM8.5 11.5h7M8.5 15.5h4.5" />
    </Icon>
  );
}
