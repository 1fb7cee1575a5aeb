import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/** A cross on a disc, which stays readable over any picture. */
export function RemoveButtonIcon(props: IconProps) {
  return (
    <Icon naturalFill={Colors.white} {...props}>
      <Circle cx={12} cy={12} r={11} fill={Colors.black} fillOpacity={0.65} stroke="none" />
      <Path d="m8 8 8 8M16 8l-8 8" />
    </Icon>
  );
}
