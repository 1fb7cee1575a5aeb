import Svg, { Path, Rect } from "react-native-svg";
import { encode } from "uqr";
import { Colors } from "#/theme/Colors";

interface Props {
  value: string;
  /** The side, in points. Readers need a light margin around it. */
  size: number;
  /** The value only stands in for a code that is yet to be made. */
  isPending?: boolean;
}

export function QRCode({ value, size, isPending = false }: Props) {
  const symbol = getQRSymbol(value);
  if (!symbol) return null;
  const { modules, path } = symbol;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${modules} ${modules}`} aria-hidden>
      <Rect width={modules} height={modules} fill={Colors.white} />
      <Path d={path} fill={isPending ? Colors.lightGray : "#000000"} />
    </Svg>
  );
}

/** The dark squares as one path, on a grid of `modules` by `modules`. Undefined if the text is too long for a code. */
function getQRSymbol(text: string): { modules: number; path: string } | undefined {
  try {
    const { data, size } = encode(text, { ecc: "Q", border: 0 });
    const squares = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : "")));
    return { modules: size, path: squares.join("") };
  } catch (error) {
    if (error instanceof RangeError) return undefined;
    throw error;
  }
}
