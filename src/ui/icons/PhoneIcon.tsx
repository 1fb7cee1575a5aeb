/*
 * Draws an upright handset, 10 wide and 18 tall, with a near-zero stroke as the dot at its foot.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PhoneIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="M8.5 3h7A1.5 1.5 0 0 1 17 4.5v15a1.5 1.5 0 0 1-1.5 1.5h-7A1.5 1.5 0 0 1 7 19.5v-15A1.5 1.5 0 0 1 8.5 3zM12 17.7v.01" />
    </Icon>
  );
}
