import { useState } from "react";
import { LayoutAnimation, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

/** So near to an edge counts as being there. */
const MARGIN = 20;

export function useScrollPosition(onEndReached: () => void) {
  const [isAtTop, setAtTop] = useState(true);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isNowAtTop = contentOffset.y <= MARGIN;
    if (isNowAtTop !== isAtTop) {
      // The create button gains or loses its label.
      LayoutAnimation.easeInEaseOut();
      setAtTop(isNowAtTop);
    }
    if (contentOffset.y > contentSize.height - layoutMeasurement.height - MARGIN) onEndReached();
  }

  return { isAtTop, onScroll };
}
