import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CalendarIconV2(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="M5.5 5.5h13A1.5 1.5 0 0 1 20 7v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5zM4 10h16M8.5 3.5v4M15.5 3.5v4M8 13.3v.01M12 13.3v.01M16 13.3v.01M8 16.7v.01M12 16.7v.01M16 16.7v.01" />
    </Icon>
  );
}
