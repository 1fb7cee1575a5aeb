import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CheckmarkCircleIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Circle cx={12} cy={12} r={8.5} />
      <Path d="m8.3 12.3 2.6 2.6 4.8-5.2" />
    </Icon>
  );
}
