/*
 * Draws a bar chart of three outlined bars standing on y=20, the middle tallest.
 */
import { Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function ReportingIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <Path d="M4 13h4v7H4zM10 4h4v16h-4zM16 9h4v11h-4z" />
    </Icon>
  );
}
