import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function HospitalityIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M3.5 19.5v-6A1.5 1.5 0 0 1 5 12h14a1.5 1.5 0 0 1 1.5 1.5v6M3.5 17h17M5.5 12V6.5A1.5 1.5 0 0 1 7 5h10a1.5 1.5 0 0 1 1.5 1.5V12M9 9h1.5M13.5 9H15" />
    </Icon>
  );
}
