/*
 * Draws a cross on a solid disc. The disc follows currentColor, but the cross stays white whatever
 * the caller passes.
 */
import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function RemoveCircleIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} {...props}>
      <Circle cx={12} cy={12} r={10} fill="currentColor" stroke="none" />
      <Path d="m8.5 8.5 7 7M15.5 8.5l-7 7" stroke={Colors.white} />
    </Icon>
  );
}
