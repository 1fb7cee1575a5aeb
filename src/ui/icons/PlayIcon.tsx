/*
 * Draws a filled triangle that points right, its tip at 19,12.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PlayIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M8 5.5v13L19 12z" fill="currentColor" />
    </Icon>
  );
}
