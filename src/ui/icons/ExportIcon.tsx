import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ExportIcon(props: IconProps) {
  return (
    <Icon natural={[22, 22]} {...props}>
      <Path d="M4 14v4.5A1.5 1.5 0 0 0 5.5 20h13a1.5 1.5 0 0 0 1.5-1.5V14M12 15.5V4M7.8 8.2 12 4l4.2 4.2" />
    </Icon>
  );
}
