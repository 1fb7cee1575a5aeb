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

/** A finger that is lifted and put down again draws the next line. */
interface Line extends Stroke {
  finger?: string;
}

/** Turns touches into strokes. These are measured in the picture's pixels, so that they are sharp when it is saved. */
export function useDrawing({ color, scale }: Pen) {
  const [strokes, setStrokes] = useState<Line[]>([]);

  /** The surface's, in the window. Android counts a finger's place from whatever lies below it by then. */
  const corner = useRef({ left: 0, top: 0 });

  const locate = ({ pageX, pageY }: NativeTouchEvent) => {
    const { left, top } = corner.current;
    return `${Math.round((pageX - left) * scale)} ${Math.round((pageY - top) * scale)}`;
  };

  return {
    strokes,
    undo: () => setStrokes((old) => old.slice(0, -1)),
    clear: () => setStrokes([]),
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderGrant({ nativeEvent: { pageX, pageY, locationX, locationY } }: GestureResponderEvent) {
        corner.current = { left: pageX - locationX, top: pageY - locationY };
      },
      onResponderStart({ nativeEvent }: GestureResponderEvent) {
        const { identifier: finger } = nativeEvent;
        const point = locate(nativeEvent);
        // A line that ends where it starts: a tap draws a dot.
        const line = { finger, color, width: LINE_WIDTH * scale, path: `M${point}L${point}` };
        setStrokes((old) => [
          ...old.map((other) => (other.finger === finger ? { ...other, finger: undefined } : other)),
          line,
        ]);
      },
      // The palm may touch the screen first, or a second finger meanwhile: each draws for itself.
      onResponderMove({ nativeEvent: { changedTouches } }: GestureResponderEvent) {
        const points = new Map(changedTouches.map((touch) => [touch.identifier, locate(touch)]));
        setStrokes((old) =>
          old.map((line) => {
            const point = points.get(line.finger ?? "");
            return point ? { ...line, path: `${line.path}L${point}` } : line;
          }),
        );
      },
    },
  };
}
