/*
 * Draws a washing drum with five blades, a card with a square code over the machine's top edge,
 * and a rack with three shelves. Coordinates are absolute and paint order decides what covers
 * what: the hub comes after the blades to hide their roots. The shelf lines are 6 thick around y =
 * 96, 158 and 220, so their upper edges are at 93, 155 and 217, and things that stand on them must
 * end there, as the box at y = 63 with height 30 does.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { Backdrop, Card, Gear, Line } from "#/auth/carousel/pictures/parts";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

/**
 * Angles in degrees, 360 / 5 = 72 apart, which also serve as keys. A blade is drawn upwards from
 * just above the origin. SVG applies the rightmost transform first, so it is turned about the
 * origin and only then moved to the drum's centre at 100, 156. In the other order it would swing
 * around the corner of the canvas. The drum and the hub repeat that centre, so the three move
 * together.
 */
const blades = [0, 72, 144, 216, 288];

/** A machine with its code, and the shelf with its parts. */
export const AuthCarousel3 = (props: IllustrationProps) => (
  <Illustration box={[360, 264]} {...props}>
    <Backdrop />
    <Rect x={62} y={212} width={20} height={14} fill={Colors.darkBlue} />
    <Rect x={154} y={212} width={20} height={14} fill={Colors.darkBlue} />
    <Rect x={46} y={82} width={144} height={132} rx={10} fill={Colors.accent} />
    <Path d="M46 92a10 10 0 0 1 10-10h124a10 10 0 0 1 10 10v8H46z" fill={Colors.midBlue} />
    <Circle cx={100} cy={156} r={42} fill={Colors.darkBlue} />
    {blades.map((angle) => (
      <Path
        key={angle}
        d="M0-6C10-14 14-26 4-34-8-32-10-18 0-6z"
        transform={`translate(100 156) rotate(${angle})`}
        fill={Colors.lightBlue}
      />
    ))}
    <Circle cx={100} cy={156} r={7} fill={Colors.white} />
    <Path d="M154 130h24M154 142h24M154 154h24M154 166h24" stroke={Colors.lightBlue} strokeWidth={4} />
    <Circle cx={158} cy={194} r={5} fill={Colors.green} />
    <Circle cx={174} cy={194} r={5} fill={Colors.orange} />
    <Path d="M30 227h176" stroke={Colors.darkBlue} strokeWidth={4} />

    <Card x={28} y={34} width={112} height={58} />
    <G fill={Colors.darkBlue}>
      <Path
        d="M38 44h14v14H38zm4 4v6h6v-6zM58 44h14v14H58zm4 4v6h6v-6zM38 64h14v14H38zm4 4v6h6v-6z"
        fillRule="evenodd"
      />
      <Path d="M58 64h5v5h-5zM67 64h5v5h-5zM62.5 69h5v5h-5zM58 73.5h5V78h-5zM67 73.5h5V78h-5z" />
    </G>
    <Line x={84} y={56} width={44} color={Colors.darkBlue} />
    <Line x={84} y={69} width={30} />

    <Path d="M222 40v188M330 40v188" stroke={Colors.darkBlue} strokeWidth={6} />
    <Path
      d="M222 96h108M222 158h108M222 220h108"
      stroke={Colors.darkBlue}
      strokeWidth={6}
      strokeLinecap="butt"
    />
    <Gear x={250} y={77} size={31} color={Colors.darkGray} hole={Colors.accentTint} />
    <Gear x={281} y={82} size={21} color={Colors.midBlue} hole={Colors.accentTint} />
    <Rect x={298} y={63} width={24} height={30} rx={4} fill={Colors.coral} />
    <Path d="M304 70v16M310 70v16M316 70v16" stroke={Colors.white} strokeWidth={2} />
    <Rect x={232} y={119} width={40} height={36} rx={4} fill={Colors.orange} />
    <Path d="M246 119h12v12h-12z" fill={Colors.lightOrange} />
    <Rect x={278} y={127} width={40} height={28} rx={4} fill={Colors.mint} />
    <Path d="M292 127h12v9h-12z" fill={Colors.lightMint} />
    <Rect x={232} y={187} width={28} height={30} rx={4} fill={Colors.accent} />
    <Path d="M268 217v-22a6 6 0 0 1 6-6h8a6 6 0 0 1 6 6v22z" fill={Colors.purple} />
    <Rect x={274} y={182} width={8} height={7} fill={Colors.darkBlue} />
  </Illustration>
);
