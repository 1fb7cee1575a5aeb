import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function HistoryIcon(props: IconProps) {
  return (
    <Icon natural={[21, 20]} grid="1.5 2 21 20" {...props}>
      <Path d="M3.5 12a8.5 8.5 0 1 0 2.6-6.1L3.5 8.5M3.5 3.8v4.7h4.7M12 7.5V12l3 2" />
    </Icon>
  );
}
