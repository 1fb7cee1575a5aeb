import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CameraIcon(props: IconProps) {
  return (
    <Icon natural={[24, 20]} grid="0 2 24 20" {...props}>
      <Path d="M4 7h3.2l1.9-2.5h5.8L16.8 7H20a1.5 1.5 0 0 1 1.5 1.5v9.5A1.5 1.5 0 0 1 20 19.5H4A1.5 1.5 0 0 1 2.5 18V8.5A1.5 1.5 0 0 1 4 7zM12 9.2a3.8 3.8 0 1 1 0 7.6a3.8 3.8 0 0 1 0-7.6z" />
    </Icon>
  );
}
