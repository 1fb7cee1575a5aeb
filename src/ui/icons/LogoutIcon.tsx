import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function LogoutIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M13 4H6a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 6 20h7M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5" />
    </Icon>
  );
}
