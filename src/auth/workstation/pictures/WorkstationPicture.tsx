import { Path, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Person } from "#/ui/illustrations/Person";

/** One device, several people. */
export const WorkstationPicture = (props: IllustrationProps) => (
  <Illustration box={[200, 140]} {...props}>
    <Rect x={22} y={6} width={156} height={112} rx={12} fill={Colors.accent} />
    <Rect x={32} y={16} width={136} height={92} rx={4} fill={Colors.accentTint} />
    <Person x={58} y={68} height={34} color={Colors.midBlue} />
    <Person x={142} y={68} height={34} color={Colors.midBlue} />
    <Person x={100} y={62} height={48} color={Colors.accent} />
    <Path d="M78 134h44M100 118v16" stroke={Colors.accent} strokeWidth={8} />
  </Illustration>
);
