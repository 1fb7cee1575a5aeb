/*
 * Draws a screen with a bar chart and a progress ring, and lays a calendar and a row of faces over
 * its edges. The bars and the calendar's grey squares are computed from indexes. The three
 * coloured squares are painted over grey ones and must match the grid: x = 274 is 236 + 19 * 2,
 * the third column, and y = 61 is 43 + 18, the second row.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { Backdrop, Card, Face, Line, Tick } from "#/auth/carousel/pictures/parts";
import { Colors } from "#/theme/Colors";
import { Illustration, type IllustrationProps } from "#/ui/illustrations/Illustration";

/**
 * Heights of the pale bars, which double as keys and so must differ. SVG's y grows downwards, so a
 * bar starts at 188 minus its height to stand on the common base. The darker bar in front has 0.7
 * of the height: for 80, the pale one runs from 108 to 188 and the dark one from 132 to 188.
 */
const days = [34, 52, 44, 66, 58, 80];

/** The figures of a day, its calendar and its people. */
export const AuthCarousel4 = (props: IllustrationProps) => (
  <Illustration box={[360, 264]} {...props}>
    <Backdrop />
    <Rect x={48} y={38} width={264} height={186} rx={16} fill={Colors.darkBlue} />
    <Rect x={55} y={45} width={250} height={172} rx={10} fill={Colors.white} />
    <Line x={70} y={65} width={70} thickness={7} color={Colors.darkBlue} />
    <Line x={70} y={79} width={44} />
    {days.map((height, index) => (
      <G key={height}>
        <Rect
          x={72 + 20 * index}
          y={188 - height}
          width={12}
          height={height}
          rx={3}
          fill={Colors.lightBlue}
        />
        <Rect
          x={72 + 20 * index}
          y={188 - 0.7 * height}
          width={12}
          height={0.7 * height}
          rx={3}
          fill={Colors.accent}
        />
      </G>
    ))}
    <Path d="M68 193h124" stroke={Colors.lightGray} strokeWidth={2} />
    <Circle cx={248} cy={156} r={32} stroke={Colors.lightGreen} strokeWidth={12} />
    <Path d="M248 124a32 32 0 1 1-30.4 22" stroke={Colors.green} strokeWidth={12} />
    <Path d="M238 156l7 7 13-14" stroke={Colors.darkBlue} strokeWidth={5} />

    <Card x={226} y={14} width={108} height={88} />
    <Path d="M226 24a10 10 0 0 1 10-10h88a10 10 0 0 1 10 10v10H226z" fill={Colors.coral} />
    <G fill={Colors.lightGray}>
      {[0, 1, 2].map((row) =>
        [0, 1, 2, 3, 4].map((column) => (
          <Rect
            key={`${row}${column}`}
            x={236 + 19 * column}
            y={43 + 18 * row}
            width={12}
            height={12}
            rx={3}
          />
        )),
      )}
    </G>
    <Rect x={274} y={61} width={12} height={12} rx={3} fill={Colors.accent} />
    <Rect x={293} y={61} width={12} height={12} rx={3} fill={Colors.accent} />
    <Rect x={255} y={79} width={12} height={12} rx={3} fill={Colors.orange} />

    <Card x={20} y={203} width={142} height={50} />
    <Face x={46} y={228} size={30} color={Colors.accent} />
    <Face x={70} y={228} size={30} color={Colors.purple} />
    <Face x={94} y={228} size={30} color={Colors.orange} />
    <Tick x={138} y={228} size={26} />
  </Illustration>
);
