/*
 * Draws a dollar sign: an S-curve with a vertical bar that reaches past it at both ends.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PriceIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="M12 3v18M16.8 8c-.5-1.6-2.2-2.5-4.6-2.5-2.8 0-4.7 1.2-4.7 3.2 0 4.6 9.5 2.2 9.5 6.7 0 2-2 3.2-4.9 3.2-2.6 0-4.4-.9-5-2.6" />
    </Icon>
  );
}
