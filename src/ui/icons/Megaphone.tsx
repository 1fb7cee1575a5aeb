import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function Megaphone(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4.5 9.5H9l8.5-4.5v14L9 14.5H4.5A1.5 1.5 0 0 1 3 13v-2a1.5 1.5 0 0 1 1.5-1.5zM7 14.5l1.200 4.5h2.600l-1.200-4.200M20.5 10v4" />
    </Icon>
  );
}
