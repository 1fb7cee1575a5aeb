/*
 * Draws an exclamation mark on a solid disc. The disc follows currentColor, while the mark is
 * fixed to white.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function RedAlert(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.danger} {...props}>
      <Circle cx={12} cy={12} r={10} fill="currentColor" stroke="none" />
      <Path d="M12 7v6M12 16.8v.01" stroke={Colors.white} />
    </Icon>
  );
}
