import Svg, { Path, Rect } from "react-native-svg";
import { getQRSymbol } from "#/parts/shared/codes/getQRSymbol";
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
