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
      // The modal around the sheet takes each touch that reaches it, and then nobody inside is asked about its moves.
      // Taking the touch here instead would keep the sheet's lists from scrolling.
      onStartShouldSetPanResponder: (event) => {
        event.stopPropagation();
        return false;
      },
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
