import { Circle, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Tray } from "#/ui/illustrations/Tray";

export const WorkOrdersAllDoneImage = (props: IllustrationProps) => (
  <Illustration box={[180, 120]} {...props}>
    <Tray x={90} y={62} width={96} lower={Colors.accent} upper={Colors.accentTint} />
    <Circle cx={130} cy={26} r={18} fill={Colors.success} />
    <Path d="m122.5 26.5 5.5 5.5 10-11" stroke={Colors.white} strokeWidth={4} />
  </Illustration>
);
