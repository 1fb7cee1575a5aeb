import { G, Path } from "react-native-svg";

interface Props {
  /** The middle of the tray. */
  x: number;
  y: number;
  width: number;
  lower: string;
  upper: string;
}

/** The inbox tray that stands for work orders. */
export const Tray = ({ x, y, width, lower, upper }: Props) => (
  <G transform={`translate(${x} ${y}) scale(${width / 18}) translate(-12 -12)`}>
    <Path d="M3.5 14 6.2 5.500a1.5 1.5 0 0 1 1.4-1h8.800a1.5 1.5 0 0 1 1.4 1L20.5 14v2h-17z" fill={upper} />
    <Path d="M9.5 8h5M8.8 10.800h6.4" stroke={lower} strokeWidth={1} strokeLinecap="round" />
    <Path
      d="M4.3 13.500h3.600a.8.8 0 0 1 .7.400l1 1.700a.8.8 0 0 0 .7.400h3.400a.8.8 0 0 0 .7-.4l1-1.700a.8.8 0 0 1 .7-.4h3.600a1.3 1.3 0 0 1 1.3 1.300V18a1.5 1.5 0 0 1-1.5 1.500h-15A1.5 1.5 0 0 1 3 18v-3.200a1.3 1.3 0 0 1 1.3-1.300z"
      fill={lower}
    />
  </G>
);
