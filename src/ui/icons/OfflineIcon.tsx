import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OfflineIcon(props: IconProps) {
  return (
    <Icon natural={[20, 20]} {...props}>
      <Path d="M3 9.5c1.2-1.1 2.5-2 3.9-2.7M11 5.6c3.7-.3 7.4 1 10 3.9M6.3 13c.9-.9 2-1.5 3.2-1.9M14.5 11.1c1.2.4 2.3 1 3.2 1.9M9.5 16.3a4 4 0 0 1 5 0M12 19.8v.01M4 4l16 16" />
    </Icon>
  );
}
