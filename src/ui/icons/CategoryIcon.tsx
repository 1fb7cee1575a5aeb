import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CategoryIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M5.5 4h6a1.5 1.5 0 0 1 1.1.4l7.5 7.5a1.5 1.5 0 0 1 0 2.2l-6 6a1.5 1.5 0 0 1-2.2 0l-7.5-7.5A1.5 1.5 0 0 1 4 11.5v-6A1.5 1.5 0 0 1 5.5 4z" />
      <Circle cx={8.5} cy={8.5} r={0.5} />
    </Icon>
  );
}
