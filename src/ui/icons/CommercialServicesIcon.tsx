import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CommercialServicesIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M3 9a3 3 0 0 0 6 0 3 3 0 0 0 6 0 3 3 0 0 0 6 0l-2-5H5zM4.5 12.5V20h15v-7.5M10 20v-4.5h4V20" />
    </Icon>
  );
}
