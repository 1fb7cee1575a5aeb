import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CheckmarkIcon(props: IconProps) {
  return (
    <Icon natural={[14, 11]} grid="5 6.5 14 11" {...props}>
      <Path d="m6.5 12.5 3.5 3.5 7.5-8" />
    </Icon>
  );
}
