import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CancelIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.danger} {...props}>
      <Path d="m6 6 12 12M18 6 6 18" />
    </Icon>
  );
}
