import { type Animated, type GestureResponderHandlers, PanResponder } from "react-native";
import { DRAG_SLACK } from "#/ui/sheets/sheetMeasures";

/** In points and in points for each millisecond. */
type EndListener = (distance: number, velocity: number) => void;

/** Lets a finger take a sheet down with it. */
export class DragDown {
  readonly handlers: GestureResponderHandlers;
  #onEnd: EndListener = () => {};

  constructor(offset: Animated.Value) {
    this.handlers = PanResponder.create({
      // Taking the touch at its start would keep the sheet's lists from scrolling.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > DRAG_SLACK && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => this.#onEnd(dy, vy),
      onPanResponderTerminate: () => this.#onEnd(0, 0),
    }).panHandlers;
  }

  listen(onEnd: EndListener): void {
    this.#onEnd = onEnd;
  }
}
