import Svg, { G, Path } from "react-native-svg";
import { APP_NAME } from "#/config/constants";
import { Colors } from "#/theme/Colors";

const WIDTH = 210;
const HEIGHT = 32;

/** The app's sign and its name, for light backgrounds. */
export function LogoDark({ width = WIDTH }: { width?: number }) {
  return (
    <Svg
      role="img"
      aria-label={APP_NAME}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      width={width}
      height={(width / WIDTH) * HEIGHT}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path
        d="M34 16l-7.75 13.4h-15.5L3 16l7.75-13.4h15.5z"
        fill={Colors.accent}
        stroke={Colors.accent}
        strokeWidth={4}
      />
      <Path d="M11.5 16.4l5 5L25.6 11.5" stroke={Colors.white} strokeWidth={4} />
      <G transform="translate(48 2)" stroke={Colors.textEmphasis2} strokeWidth={3.6}>
        <Path d="M0 2h14.5L0 24h14.5M19.3 16.5h15a7.5 7.5 0 1 0-2.6 5.7M40.8 1v23" />
        <Path d="M48.6 9v15m0-9.5a5.5 5.5 0 0 1 11 0v9.5m0-9.5a5.5 5.5 0 0 1 11 0v9.5" />
        <Path d="M77.1 16.5a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0M98.6 9v15m0-8a7 7 0 0 1 7-7" />
        <Path d="M109.2 16.5a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0m15-7.5v15" />
        <Path d="M132 9v15m0-8.5a6.5 6.5 0 0 1 13 0v8.5M154 3v17a4 4 0 0 0 4 4h1M150 9h9" />
      </G>
    </Svg>
  );
}
