import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OnHoldIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.warning} {...props}>
      <Circle cx={12} cy={12} r={8.5} />
      <Path d="M10 9v6M14 9v6" />
    </Icon>
  );
}
