/*
 * Draws a filled square with 11-unit sides, centred on 12,12.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function StopIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M6.5 6.5h11v11h-11z" fill="currentColor" />
    </Icon>
  );
}
