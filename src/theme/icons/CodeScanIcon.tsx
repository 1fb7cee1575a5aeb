/*
 * Draws four corner brackets around three upright bars. It sets no colour of its own, so without
 * `fill` it stays transparent.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function CodeScanIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M3.5 8V5A1.5 1.5 0 0 1 5 3.5h3M16 3.5h3A1.5 1.5 0 0 1 20.5 5v3M20.5 16v3a1.5 1.5 0 0 1-1.5 1.5h-3M8 20.5H5A1.5 1.5 0 0 1 3.5 19v-3M8 8v8M12 8v8M16 8v8" />
    </Icon>
  );
}
