import { Circle, Path, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

export const EmailPicture = (props: IllustrationProps) => (
  <Illustration box={[160, 160]} {...props}>
    <Circle cx={80} cy={80} r={80} fill={Colors.accentTint} />
    <Rect
      x={34}
      y={50}
      width={92}
      height={62}
      rx={8}
      fill={Colors.white}
      stroke={Colors.accent}
      strokeWidth={5}
    />
    <Path d="m38 56 42 32 42-32" stroke={Colors.accent} strokeWidth={5} />
  </Illustration>
);
