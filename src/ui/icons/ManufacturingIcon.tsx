import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ManufacturingIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4.5 15.5v-1a7.5 7.5 0 0 1 5.5-7.2M14 7.3a7.5 7.5 0 0 1 5.5 7.2v1M10 12V6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v6M3.5 15.5h17a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-17a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1z" />
    </Icon>
  );
}
