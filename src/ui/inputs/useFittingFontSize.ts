import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";

/** Of a letter, on average, as a part of the font size. */
const LETTER_WIDTH = 0.52;

/** The size at which an empty input shows its whole placeholder, at most its own. Typed text has that one. */
export function useFittingFontSize(
  { value, placeholder = "" }: { value?: string; placeholder?: string },
  ownSize: number,
) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(Infinity);
  const fittingSize = width / (LETTER_WIDTH * placeholder.length * fontScale);
  return {
    fontSize: value ? ownSize : Math.min(ownSize, fittingSize),
    /** Of one line at its own size: the input keeps it. */
    lineHeight: 1.2 * ownSize * fontScale,
    /** While another screen covers it, it has no width. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth((old) => nativeEvent.layout.width || old),
  };
}
