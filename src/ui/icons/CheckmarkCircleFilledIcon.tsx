import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CheckmarkCircleFilledIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Circle cx={12} cy={12} r={9.5} fill="currentColor" stroke="none" />
      <Path d="m8 12.3 2.8 2.8 5.2-5.6" stroke={Colors.white} />
    </Icon>
  );
}
