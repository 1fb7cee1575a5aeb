import Svg, { Path } from "react-native-svg";

export function BackArrow({ fill }: { fill?: string }) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden>
      <Path
        d="M20 12H5m6.5-6.5L5 12l6.5 6.5"
        stroke={fill}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
