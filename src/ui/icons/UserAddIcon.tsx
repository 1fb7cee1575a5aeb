/*
 * Draws a head and shoulders shifted left of centre, which leaves room for a plus on the right.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function UserAddIcon(props: IconProps) {
  return (
    <Icon natural={[15, 14]} grid="0 .8 24 22.4" {...props}>
      <Circle cx={9} cy={8} r={3.7} />
      <Path d="M2.5 20c0-3.7 2.8-6 6.5-6s6.5 2.3 6.5 6M19 8v6M16 11h6" />
    </Icon>
  );
}
