import { Circle, G, Path } from "react-native-svg";

interface Props {
  /** The middle of the figure. */
  x: number;
  y: number;
  height: number;
  color: string;
}

export const Person = ({ x, y, height, color }: Props) => (
  <G transform={`translate(${x} ${y}) scale(${height / 16}) translate(-8 -8)`}>
    <Circle cx={8} cy={4} r={4} fill={color} />
    <Path
      d="M8 9.500c4.1 0 7 2.2 7 5.2 0 .8-.5 1.3-1.3 1.300H2.300c-.8 0-1.3-.5-1.3-1.3 0-3 2.9-5.2 7-5.200z"
      fill={color}
    />
  </G>
);
