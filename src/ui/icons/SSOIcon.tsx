/*
 * Draws an arrow that enters a circle through the opening on its left.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function SSOIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} {...props}>
      <Path d="M8.5 4.5a8.5 8.5 0 1 1 0 15M3 12h11M10.5 8.5 14 12l-3.5 3.5" />
    </Icon>
  );
}
