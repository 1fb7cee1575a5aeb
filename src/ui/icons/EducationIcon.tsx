import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function EducationIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M12 5 2.5 9.5 12 14l9.5-4.5zM6.5 11.5V16.3c1.5 1.4 3.3 2.1 5.5 2.1s4-.7 5.5-2.1V11.5M21.5 9.5v5.5" />
    </Icon>
  );
}
