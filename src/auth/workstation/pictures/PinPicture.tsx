import { Circle, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

/** Four digits that nobody else can read. */
export const PinPicture = (props: IllustrationProps) => (
  <Illustration box={[160, 160]} {...props}>
    <Circle cx={80} cy={80} r={80} fill={Colors.accentTint} />
    <Rect
      x={20}
      y={56}
      width={120}
      height={48}
      rx={10}
      fill={Colors.white}
      stroke={Colors.accent}
      strokeWidth={5}
    />
    {[44, 68, 92, 116].map((x) => (
      <Circle key={x} cx={x} cy={80} r={7} fill={Colors.accent} />
    ))}
  </Illustration>
);
