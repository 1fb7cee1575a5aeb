/*
 * Draws an open inbox tray with a short line above it. The filled front uses the same path data as
 * the tray in RequestIcon.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function WorkOrderInboxIcon(props: IconProps) {
  return (
    <Icon natural={[16, 16]} {...props}>
      <Path d="M3.5 13.5 6.3 5.4a1.5 1.5 0 0 1 1.4-1h8.6a1.5 1.5 0 0 1 1.4 1l2.8 8.1" />
      <Path
        d="M3.5 13.5h4.7l1.5 2.5h4.6l1.5-2.5h4.7V18a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18z"
        fill="currentColor"
      />
      <Path d="M9.5 9h5" />
    </Icon>
  );
}
