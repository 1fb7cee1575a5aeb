import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ClockIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Circle cx={12} cy={12} r={8.5} />
      <Path d="M12 7v5l3.5 2" />
    </Icon>
  );
}
