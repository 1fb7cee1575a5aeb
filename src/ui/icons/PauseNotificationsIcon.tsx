/*
 * Draws a bell struck through diagonally; its outline has gaps where the slash crosses it.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PauseNotificationsIcon(props: IconProps) {
  return (
    <Icon natural={[15, 14]} grid="0 .8 24 22.4" {...props}>
      <Path d="M6.5 10.5V16L5 18h11M8 7a5.5 5.5 0 0 1 9.5 3.5V14M10.3 21h3.4M4 4l16 16" />
    </Icon>
  );
}
