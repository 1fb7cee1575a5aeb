import { Circle, G, Path, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

const stops = [
  { x: 96, y: 198, color: Colors.accent },
  { x: 158, y: 112, color: Colors.purple },
  { x: 222, y: 184, color: Colors.orange },
];

/** A folded map: a way leads over a few stops to a flag. */
export const TourPicture = (props: IllustrationProps) => (
  <Illustration box={[382, 290]} {...props}>
    <Circle cx={191} cy={145} r={142} fill={Colors.accentTint} />
    <Path d="m48 74 95-22 96 22 95-22v164l-95 22-96-22-95 22z" fill={Colors.white} />
    <Path d="m143 52 96 22v164l-96-22z" fill={Colors.ultraLightGray} />
    <Path
      d="m48 74 95-22 96 22 95-22v164l-95 22-96-22-95 22zM143 52v164M239 74v164"
      stroke={Colors.lightBlue}
      strokeWidth={3}
    />
    <Path
      d="M96 198c-14-52 18-90 62-86s24 72 64 72 66-14 66-52"
      stroke={Colors.midBlue}
      strokeWidth={4}
      strokeDasharray={[1, 10]}
    />
    {stops.map(({ x, y, color }) => (
      <G key={color} transform={`translate(${x} ${y})`}>
        <Circle r={18} fill={color} stroke={Colors.white} strokeWidth={4} />
        <Path d="m-7 .5 5 5 9-10" stroke={Colors.white} strokeWidth={3.5} />
      </G>
    ))}
    <Path d="M290 26h62l-15 20 15 20h-62z" fill={Colors.green} stroke={Colors.green} strokeWidth={4} />
    <Rect x={285} y={16} width={6} height={114} rx={3} fill={Colors.darkBlue} />
    <Circle cx={288} cy={130} r={9} fill={Colors.darkBlue} />
  </Illustration>
);
