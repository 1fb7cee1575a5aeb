import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function GeneralSettingsIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} {...props}>
      <Path d="M17.7 3.8 14.2 7.2l2.6 2.6 3.4-3.5a5.2 5.2 0 0 1-6.8 7L6.2 20.4a1.9 1.9 0 0 1-2.6-2.6l7.1-7.2a5.2 5.2 0 0 1 7-6.8z" />
    </Icon>
  );
}
