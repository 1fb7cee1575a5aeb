import { Circle, G, Path } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

export const RocketPicture = (props: IllustrationProps) => (
  <Illustration box={[96, 96]} {...props}>
    <Circle cx={48} cy={48} r={48} fill={Colors.accentTint} />
    <G transform="translate(48 48) rotate(40)">
      <Path d="M-7 20c0 8 3 13 7 18 4-5 7-10 7-18z" fill={Colors.orange} />
      <Path d="m-12 2-10 12v10l13-7h18l13 7V14L12 2z" fill={Colors.accent} />
      <Path
        d="M0-36C14-24 17-4 9 19H-9c-8-23-5-43 9-55z"
        fill={Colors.white}
        stroke={Colors.darkBlue}
        strokeWidth={2.5}
      />
      <Circle cy={-11} r={6} fill={Colors.midBlue} stroke={Colors.darkBlue} strokeWidth={2.5} />
    </G>
  </Illustration>
);
