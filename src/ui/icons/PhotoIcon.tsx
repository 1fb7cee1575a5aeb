/*
 * Draws a camera with a round lens and a small dot. The 24 by 19.8 grid keeps the 17:14
 * proportions of natural.
 */
import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

export function PhotoIcon(props: IconProps) {
  return (
    <Icon natural={[17, 14]} grid="0 2.1 24 19.8" {...props}>
      <Path d="M4 7h3.5L9 4.5h6L16.5 7H20a1.5 1.5 0 0 1 1.5 1.5V18a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 18V8.5A1.5 1.5 0 0 1 4 7zM18.3 10.3v.01" />
      <Circle cx={12} cy={13} r={3.5} />
    </Icon>
  );
}
