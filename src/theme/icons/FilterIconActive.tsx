/*
 * Draws the same funnel as FilterIcon, but painted inside with the line colour.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function FilterIconActive(props: IconProps) {
  return (
    <Icon {...props}>
      <Path fill="currentColor" d="M4 5h16l-6 7.5V18l-4 2v-7.5z" />
    </Icon>
  );
}
