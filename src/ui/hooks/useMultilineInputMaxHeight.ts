import { useWindowDimensions } from "react-native";

/** How high a growing input may become: it must leave room for the keyboard and its surroundings. */
export const useMultilineInputMaxHeight = (): number => 80 * Math.ceil(useWindowDimensions().height / 300);
