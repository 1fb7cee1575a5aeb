import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function MetersIcon(props: IconProps) {
  return (
    <Icon natural={[25, 24]} grid="-.5 0 25 24" {...props}>
      <Path d="M5.8 18.7a9 9 0 1 1 12.4 0M12 12.5 15.8 8" />
      <Circle cx={12} cy={12.5} r={1.2} fill="currentColor" />
    </Icon>
  );
}
