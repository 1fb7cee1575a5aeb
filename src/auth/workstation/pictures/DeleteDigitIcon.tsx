import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export const DeleteDigitIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9 5.500h10.500A1.500 1.500 0 0 1 21 7v10a1.500 1.500 0 0 1-1.500 1.500H9L3 12zM11.500 9.500l5 5M16.500 9.500l-5 5" />
  </Icon>
);
