import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";

/** The average width of a letter, as a fraction of the font size. */
const LETTER_WIDTH = 0.52;

/** Makes the text of an empty input small enough to show the whole placeholder. Typed text has the input's own size. */
export function useFittingFontSize(
  { value, placeholder = "" }: { value?: string; placeholder?: string },
  ownSize: number,
) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(Infinity);
  const fittingSize = width / (LETTER_WIDTH * placeholder.length * fontScale);
  return {
    fontSize: value ? ownSize : Math.min(ownSize, fittingSize),
    /** That of the input's own size, so that the input stays equally high. */
    lineHeight: 1.2 * ownSize * fontScale,
    /** Ignores the width 0 that an input reports while another screen covers it. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth((old) => nativeEvent.layout.width || old),
  };
}
