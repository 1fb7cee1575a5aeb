import { Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function InProgressIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} naturalFill={Colors.accent} {...props}>
      <Path d="M20.5 12a8.5 8.5 0 1 1-2.6-6.1L20.5 8.5M20.5 3.8v4.7h-4.7" />
    </Icon>
  );
}
