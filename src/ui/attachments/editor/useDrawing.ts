import { useRef, useState } from "react";
import type { GestureResponderEvent, NativeTouchEvent } from "react-native";
import type { Stroke } from "#/platform/media/drawIntoPicture";

/** In points on the screen. */
const LINE_WIDTH = 5;

interface Pen {
  color: string;
  /** Pixels of the picture for each point on screen. */
  scale: number;
}

/** Turns touches into strokes. These are measured in the picture's pixels, so that they are sharp when it is saved. */
export function useDrawing({ color, scale }: Pen) {
  const [strokes, setStrokes] = useState<Stroke[]>([]);

  /**
   * The finger that draws, and the surface's corner in the window. Android tells of all fingers on the screen at once, and
   * of their places on whatever lies below them by then.
   */
  const finger = useRef({ identifier: "", left: 0, top: 0 });

  const locate = ({ pageX, pageY }: NativeTouchEvent) => {
    const { left, top } = finger.current;
    return `${Math.round((pageX - left) * scale)} ${Math.round((pageY - top) * scale)}`;
  };

  return {
    strokes,
    undo: () => setStrokes((old) => old.slice(0, -1)),
    clear: () => setStrokes([]),
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant(event: GestureResponderEvent) {
        const { identifier, pageX, pageY, locationX, locationY } = event.nativeEvent;
        finger.current = { identifier, left: pageX - locationX, top: pageY - locationY };
        const point = locate(event.nativeEvent);
        // A line that ends where it starts: a tap draws a dot.
        const stroke = { color, width: LINE_WIDTH * scale, path: `M${point}L${point}` };
        setStrokes((old) => [...old, stroke]);
      },
      onResponderMove({ nativeEvent: { changedTouches } }: GestureResponderEvent) {
        const touch = changedTouches.find(({ identifier }) => identifier === finger.current.identifier);
        if (!touch) return;
        const point = locate(touch);
        setStrokes((old) =>
          old.map((stroke, index) =>
            index === old.length - 1 ? { ...stroke, path: `${stroke.path}L${point}` } : stroke,
          ),
        );
      },
    },
  };
}
