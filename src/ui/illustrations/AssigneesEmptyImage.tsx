import { Circle, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Person } from "#/ui/illustrations/Person";

const ring = {
  r: 20,
  cy: 60,
  stroke: Colors.lightPurple,
  strokeWidth: 0.61,
  strokeDasharray: "1.82 2.43",
} as const;

export const AssigneesEmptyImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <Rect width={180} height={120} fill={Colors.white} />
    <Circle cx={32} {...ring} />
    <Person x={32} y={60} height={18} color={Colors.lightPurple} />
    <Circle cx={90} cy={60} r={30} fill={Colors.lightPurple} />
    <Person x={90} y={60} height={28} color={Colors.purple} />
    <Circle cx={148} {...ring} />
    <Person x={148} y={60} height={18} color={Colors.lightPurple} />
  </Illustration>
);
