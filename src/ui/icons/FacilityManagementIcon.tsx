import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function FacilityManagementIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4 8.5 6.5 4.5h11L20 8.5V18.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5zM4 8.5h16M9.5 8.5v5L12 12l2.5 1.5v-5" />
    </Icon>
  );
}
