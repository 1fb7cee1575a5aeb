/*
 * Draws two arcs with arrowheads, each the other turned by half a circle around 12, 12, so edit
 * both together.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OfflineSyncingIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4.3 10a8 8 0 0 1 14.4-2.4M19.5 3.5V8H15M19.7 14a8 8 0 0 1-14.4 2.4M4.5 20.5V16H9" />
    </Icon>
  );
}
