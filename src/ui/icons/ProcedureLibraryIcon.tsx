/*
 * Draws a bulleted list; the near-zero bullet strokes get their size from strokeWidth 3.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ProcedureLibraryIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M9.5 6.5h10.5M9.5 12h10.5M9.5 17.5h10.5" />
      <Path d="M4.8 6.5v.01M4.8 12v.01M4.8 17.5v.01" strokeWidth={3} />
    </Icon>
  );
}
