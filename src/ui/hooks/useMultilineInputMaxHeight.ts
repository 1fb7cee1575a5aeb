import { useWindowDimensions } from "react-native";

/** How high a growing input may become, so that the keyboard and what is around the input still fit. */
export const useMultilineInputMaxHeight = (): number => 80 * Math.ceil(useWindowDimensions().height / 300);
