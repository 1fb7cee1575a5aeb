/*
 * Draws a funnel in outline; the caller must pass `fill` to make it visible.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function FilterIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4 5h16l-6 7.5V18l-4 2v-7.5z" />
    </Icon>
  );
}
