import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function AssetIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Circle cx={12} cy={5.5} r={2.5} />
      <Path d="M12 8v8M5 16v-2.5A1.5 1.5 0 0 1 6.5 12h11a1.5 1.5 0 0 1 1.5 1.5V16M3 16h4v4H3zM10 16h4v4h-4zM17 16h4v4h-4z" />
    </Icon>
  );
}
