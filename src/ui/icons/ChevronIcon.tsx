import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ChevronIcon(props: IconProps) {
  return (
    <Icon natural={[7, 12]} grid="8.5 6 7 12" {...props}>
      <Path d="m9.5 7 5 5-5 5" />
    </Icon>
  );
}
