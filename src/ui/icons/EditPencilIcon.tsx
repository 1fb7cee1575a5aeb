import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function EditPencilIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="m4 20 1.2-5L16 4.2a1.7 1.7 0 0 1 2.4 0l1.4 1.4a1.7 1.7 0 0 1 0 2.4L9 18.8zM13.7 6.5l3.8 3.8" />
    </Icon>
  );
}
