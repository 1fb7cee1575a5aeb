/*
 * Draws a tall building between two lower wings; caller props are spread last and override the
 * defaults.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function OrganizationIcon(props: IconProps) {
  return (
    <Icon natural={[20, 16]} grid="2 4.2 20 16" {...props}>
      <Path d="M8 19V5.5h8V19M8 10.5H3.5V19h17v-8.5H16M12 9v.01M12 12.5v.01M12 16v3" />
    </Icon>
  );
}
