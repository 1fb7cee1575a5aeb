/*
 * Draws a chef's hat as one closed outline, with a line marking off its band.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function RestaurantIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M7 20v-6a4.3 4.3 0 0 1 .7-8.4 5 5 0 0 1 8.6 0A4.3 4.3 0 0 1 17 14v6zM7 16.5h10" />
    </Icon>
  );
}
