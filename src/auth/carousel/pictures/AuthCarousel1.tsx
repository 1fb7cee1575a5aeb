import { Circle, G, Path, Rect } from "react-native-svg";
import { Backdrop, Card, Face, Line, Tick, Tile } from "#/auth/carousel/pictures/parts";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

const orders = [
  { sign: "drop", color: Colors.accent, tint: Colors.accentTint, status: Colors.green },
  { sign: "fan", color: Colors.purple, tint: Colors.lightPurple, status: Colors.accent },
  { sign: "bolt", color: Colors.orange, tint: Colors.lightOrange, status: Colors.orange },
  { sign: "wrench", color: Colors.mint, tint: Colors.lightMint, status: Colors.accent },
] as const;

/** Work orders on a phone: one has come in, another is done. */
export const AuthCarousel1 = (props: IllustrationProps) => (
  <Illustration box={[360, 264]} {...props}>
    <Backdrop />
    <Rect x={114} y={6} width={132} height={252} rx={20} fill={Colors.darkBlue} />
    <Rect x={119} y={11} width={122} height={242} rx={15} fill={Colors.white} />
    <Path d="M119 26a15 15 0 0 1 15-15h92a15 15 0 0 1 15 15v24H119z" fill={Colors.accent} />
    <Line x={131} y={35} width={52} thickness={7} color={Colors.white} />
    <Circle cx={224} cy={34} r={4.5} stroke={Colors.white} strokeWidth={2} />
    <Path d="M227.5 37.5l3 3" stroke={Colors.white} strokeWidth={2} />
    {orders.map(({ status, ...tile }, index) => (
      <G key={tile.sign} transform={`translate(0 ${50 * index})`}>
        <Tile x={129} y={61} {...tile} />
        <Line x={164} y={70} width={44} color={Colors.darkBlue} />
        <Line x={164} y={81} width={30} />
        <Circle cx={227} cy={75} r={4.5} fill={status} />
        {index < orders.length - 1 && <Path d="M129 99.5h102" stroke={Colors.legacyLightGray} />}
      </G>
    ))}
    <Card x={16} y={62} width={108} height={56} />
    <Tile x={25} y={72} size={36} sign="wrench" color={Colors.white} tint={Colors.orange} />
    <Line x={69} y={84} width={44} color={Colors.darkBlue} />
    <Line x={69} y={97} width={30} />
    <Card x={218} y={138} width={120} height={58} />
    <Tick x={246} y={167} size={34} />
    <Line x={272} y={161} width={54} color={Colors.darkBlue} />
    <Line x={272} y={174} width={36} />
    <Face x={58} y={192} size={34} color={Colors.midBlue} />
    <Face x={84} y={192} size={34} color={Colors.coral} />
  </Illustration>
);
