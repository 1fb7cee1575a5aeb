import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function DoneCheckmarkIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.success} {...props}>
      <Path d="m4.5 12.5 5 5L19.5 7" />
    </Icon>
  );
}
