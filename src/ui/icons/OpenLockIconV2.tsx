import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OpenLockIconV2(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
      <Path d="M6 10.5h12a1.5 1.5 0 0 1 1.5 1.5v7a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19v-7A1.5 1.5 0 0 1 6 10.5zM8 10.5V7.5a4 4 0 0 1 7.5-2M12 14.5v2" />
    </Icon>
  );
}
