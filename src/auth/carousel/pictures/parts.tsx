/*
 * Holds the shapes that the carousel's pictures share. The round signs and the tile are drawn at
 * one fixed size, then scaled and moved by a transform on their group, so strokes and details grow
 * with them. Cards and lines take their measures directly, which keeps corners and borders equal
 * at any width.
 */
import { Circle, G, Path, Rect } from "react-native-svg";
import { Colors } from "#/theme/Colors";

/**
 * What the point means depends on the shape: the centre for Tick, Gear and Face, the top left
 * corner for Card and Tile, and the left end at half height for Line.
 */
interface Place {
  x: number;
  y: number;
}

/**
 * Measures of the white face alone. A card's shadow reaches 1 unit further on the left and right
 * and 4 units further down.
 */
interface Box extends Place {
  width: number;
  height: number;
}

/** The shape of the app's sign, behind every picture. */
export const Backdrop = () => (
  <Path
    d="M318 132l-69 118H111L42 132 111 14h138z"
    fill={Colors.accentTint}
    stroke={Colors.accentTint}
    strokeWidth={24}
  />
);

/** A white card that lies a little above what is behind it. */
export const Card = ({ x, y, width, height }: Box) => (
  <>
    <Rect
      x={x - 1}
      y={y + 1}
      width={width + 2}
      height={height + 3}
      rx={11}
      fill={Colors.darkBlue}
      opacity={0.05}
    />
    <Rect x={x} y={y + 2} width={width} height={height} rx={10} fill={Colors.darkBlue} opacity={0.08} />
    <Rect
      x={x}
      y={y}
      width={width}
      height={height}
      rx={10}
      fill={Colors.white}
      stroke={Colors.lightBlue}
      strokeWidth={1}
    />
  </>
);

/**
 * The bar lies evenly around y: with y = 54 and a thickness of 7 it runs from 50.5 to 57.5.
 */
interface LineProps extends Place {
  width: number;
  color?: string;
  thickness?: number;
}

/** Stands for a text. */
export const Line = ({ x, y, width, color = Colors.lightGray, thickness = 5 }: LineProps) => (
  <Rect x={x} y={y - thickness / 2} width={width} height={thickness} rx={thickness / 2} fill={color} />
);

interface SignProps extends Place {
  /** Diameter. */
  size: number;
  /**
   * Each sign has its own default.
   */
  color?: string;
}

/**
 * Drawn with a diameter of 24 around the origin, so size 18 gives a scale of 0.75 and a white
 * stroke of 2.25.
 */
export const Tick = ({ x, y, size, color = Colors.green }: SignProps) => (
  <G transform={`translate(${x} ${y}) scale(${size / 24})`}>
    <Circle r={12} fill={color} />
    <Path d="M-5.2.3l3.7 3.7L5.2-3.4" stroke={Colors.white} strokeWidth={3} />
  </G>
);

/**
 * Outlines for a box of about 24 units, which Tile shifts by 2 to centre them in its 28. They are
 * filled and also stroked 2 wide, so each comes out 1 unit fatter than its path. The keys are the
 * values that Tile accepts as a sign.
 */
const signs = {
  wrench: "M17 4.2A4.2 4.2 0 1 0 19.8 7l-2.7 2.3-2.4-2.4zM12.2 10.8l1 1-7 7-1-1z",
  drop: "M12 4c3.4 4.2 5.5 7 5.5 9.8a5.5 5.5 0 0 1-11 0C6.5 11 8.6 8.2 12 4z",
  bolt: "M13 4l-6 9h5l-1 7 6-9h-5z",
  fan: "M12 12c-3-2.5-3.2-7 0-8 2.5 1 2 5 0 8zm0 0c3.7-1.3 7.7.8 7 4-2.1 1.7-5.3-.7-7-4zm0 0c-.7 3.8-4.5 6.2-7 4-.4-2.7 3.3-4 7-4z",
};

interface TileProps extends Place {
  sign: keyof typeof signs;
  color: string;
  tint: string;
  size?: number;
}

/** What a piece of work is about. */
export const Tile = ({ x, y, sign, color, tint, size = 28 }: TileProps) => (
  <G transform={`translate(${x} ${y}) scale(${size / 28})`}>
    <Rect width={28} height={28} rx={7} fill={tint} />
    <Path d={signs[sign]} transform="translate(2 2)" fill={color} stroke={color} strokeWidth={2} />
  </G>
);

/**
 * The hole is painted, not cut out, so it needs the colour of what lies behind the gear. The
 * dashes fit the ring exactly: 2π * 9.5 ≈ 59.7 is eight times 3.73 + 3.73, which gives eight even
 * teeth. Another radius needs other dashes.
 */
interface GearProps extends SignProps {
  hole?: string;
}

/** Its teeth are the dashes of a thick line. */
export const Gear = ({ x, y, size, color = Colors.darkBlue, hole = Colors.white }: GearProps) => (
  <G transform={`translate(${x} ${y}) scale(${size / 24})`}>
    <Circle r={9.5} stroke={color} strokeWidth={5} strokeDasharray={[3.73, 3.73]} strokeLinecap="butt" />
    <Circle r={8.5} fill={color} />
    <Circle r={3.5} fill={hole} />
  </G>
);

/**
 * The size is that of the coloured disc. The white rim goes beyond it, by 1.5 * 30 / 24 ≈ 1.9 at
 * size 30, and sets overlapping faces apart.
 */
export const Face = ({ x, y, size, color = Colors.accent }: SignProps) => (
  <G transform={`translate(${x} ${y}) scale(${size / 24})`}>
    <Circle r={13.5} fill={Colors.white} />
    <Circle r={12} fill={color} />
    <Circle cy={-2.5} r={4} fill={Colors.white} />
    <Path d="M-6.8 8.3a7 7 0 0 1 13.6 0A12 12 0 0 1 0 12a12 12 0 0 1-6.8-3.7z" fill={Colors.white} />
  </G>
);
