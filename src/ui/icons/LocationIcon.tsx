import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function LocationIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="M12 21s7-6.2 7-11.5a7 7 0 0 0-14 0C5 14.8 12 21 12 21z" />
      <Circle cx={12} cy={9.5} r={1.5} fill="currentColor" />
    </Icon>
  );
}
