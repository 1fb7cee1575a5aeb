import { Circle } from "react-native-svg";
import { FramedPicture } from "#/auth/workstation/pictures/FramedPicture";
import { Colors } from "#/theme/Colors";
import type { IllustrationProps } from "#/ui/illustrations/Illustration";

/** Four digits that nobody else can read. */
export const PinPicture = (props: IllustrationProps) => (
  <FramedPicture frame={{ x: 20, y: 56, width: 120, height: 48, rx: 10 }} {...props}>
    {[44, 68, 92, 116].map((x) => (
      <Circle key={x} cx={x} cy={80} r={7} fill={Colors.accent} />
    ))}
  </FramedPicture>
);
