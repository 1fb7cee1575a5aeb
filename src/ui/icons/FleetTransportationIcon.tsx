import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function FleetTransportationIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M7 3.5h10A1.5 1.5 0 0 1 18.5 5v11.5A1.5 1.5 0 0 1 17 18H7a1.5 1.5 0 0 1-1.5-1.5V5A1.5 1.5 0 0 1 7 3.5zM5.5 12.5h13M10 6.5h4M8.7 15.3v.01M15.3 15.3v.01M7.5 18v2.5M16.5 18v2.5M2.5 8v3M21.5 8v3" />
    </Icon>
  );
}
