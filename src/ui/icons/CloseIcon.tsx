import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CloseIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="m5.5 5.5 13 13M18.5 5.5l-13 13" />
    </Icon>
  );
}
