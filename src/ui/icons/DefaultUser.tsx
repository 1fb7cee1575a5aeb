import { Circle, Path } from "react-native-svg";
import { Icon, type IconProps } from "#/theme/icons/Icon";

/** For people without a picture. It fills a round frame to the edge. */
export function DefaultUser(props: IconProps) {
  return (
    <Icon {...props}>
      <Circle cx={12} cy={9.5} r={4} fill="currentColor" stroke="none" />
      <Path d="M4.3 21.2a8 7 0 0 1 15.4 0A12 12 0 0 1 4.3 21.2z" fill="currentColor" stroke="none" />
    </Icon>
  );
}
