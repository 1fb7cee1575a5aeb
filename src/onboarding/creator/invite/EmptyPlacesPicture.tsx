import { Circle, G } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";
import { Person } from "#/ui/illustrations/Person";

/** One person between two empty places. */
export const EmptyPlacesPicture = (props: IllustrationProps) => (
  <Illustration box={[325, 245]} {...props}>
    {[48, 277].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={134} r={44} stroke={Colors.midBlue} strokeWidth={2} strokeDasharray="6 8" />
        <Person x={x} y={132} height={46} color={Colors.lightBlue} />
      </G>
    ))}
    <Circle cx={162.5} cy={122} r={62} fill={Colors.accentTint} />
    <Person x={162.5} y={119} height={70} color={Colors.accent} />
  </Illustration>
);
