/*
 * Draws, on a canvas of 360 by 264 units, a clipboard whose rows come from one array, with a cross
 * instead of a tick in the failed row. A dashed red line runs from that cross to a card with a
 * wrench, and a card with a dial overlaps the left edge. Shapes are painted in the order they
 * stand, so what lies on top has to come later.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { Backdrop, Card, Line, Tick, Tile } from "#/auth/carousel/pictures/parts";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

/**
 * Widths of the text lines, one for each row. They are also the React keys, so no two may be
 * equal. The cross in row 2 lies at y = 82 + 34 * 2 = 150, the height at which the dashed line
 * starts: another failed row or another spacing means moving that line too.
 */
const checks = [54, 40, 50, 44, 34];
const FAILED = 2;

/** A checklist in which one point fails, which leads to another work order. */
export const AuthCarousel2 = (props: IllustrationProps) => (
  <Illustration box={[360, 264]} {...props}>
    <Backdrop />
    <Rect x={96} y={18} width={152} height={236} rx={14} fill={Colors.darkBlue} />
    <Rect x={104} y={30} width={136} height={216} rx={8} fill={Colors.white} />
    <Path
      d="M148 12h12a12 12 0 0 1 24 0h12a6 6 0 0 1 6 6v14a4 4 0 0 1-4 4h-52a4 4 0 0 1-4-4V18a6 6 0 0 1 6-6z"
      fill={Colors.accent}
    />
    <Circle cx={172} cy={13} r={4} fill={Colors.white} />
    <Line x={118} y={54} width={66} thickness={7} color={Colors.darkBlue} />
    {checks.map((width, index) => (
      <G key={width} transform={`translate(0 ${34 * index})`}>
        <Line x={118} y={82} width={width} />
        {index === FAILED ? (
          <G transform="translate(220 82) scale(.75)">
            <Circle r={12} fill={Colors.red} />
            <Path d="M-4-4l8 8M4-4l-8 8" stroke={Colors.white} strokeWidth={3} />
          </G>
        ) : (
          <Tick x={220} y={82} size={18} />
        )}
      </G>
    ))}
    <Path
      d="M233 150h24a12 12 0 0 1 12 12v26"
      stroke={Colors.red}
      strokeWidth={2.5}
      strokeDasharray={[1, 6]}
    />
    <Card x={206} y={197} width={138} height={56} />
    <Tile x={216} y={207} size={36} sign="wrench" color={Colors.white} tint={Colors.accent} />
    <Line x={261} y={219} width={64} color={Colors.darkBlue} />
    <Line x={261} y={232} width={42} />
    <Card x={16} y={84} width={94} height={78} />
    <G transform="translate(-13 0)">
      <Path d="M44 140a32 32 0 0 1 16-27.7" stroke={Colors.green} strokeWidth={8} strokeLinecap="butt" />
      <Path d="M62 111.3a32 32 0 0 1 28 0" stroke={Colors.orange} strokeWidth={8} strokeLinecap="butt" />
      <Path d="M92 112.3a32 32 0 0 1 16 27.7" stroke={Colors.red} strokeWidth={8} strokeLinecap="butt" />
      <Path d="M76 140l-12-17" stroke={Colors.darkBlue} strokeWidth={4} />
      <Circle cx={76} cy={140} r={5} fill={Colors.darkBlue} />
    </G>
  </Illustration>
);
