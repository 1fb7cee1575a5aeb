import { useCallback, useState } from "react";
import type { LayoutChangeEvent, LayoutRectangle } from "react-native";

const sides = ["x", "y", "width", "height"] as const;

/** The position and size of a view. Changes of less than a point don't render it again. */
export function useLayout(): LayoutRectangle & { onLayout: (event: LayoutChangeEvent) => void } {
  const [layout, setLayout] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0 });
  // Callers rely on it never changing.
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    setLayout((held) =>
      sides.some((side) => Math.abs(nativeEvent.layout[side] - held[side]) >= 1) ? nativeEvent.layout : held,
    );
  }, []);
  return { ...layout, onLayout };
}
