import {
  Animated,
  type GestureResponderEvent,
  type GestureResponderHandlers,
  PanResponder,
} from "react-native";
import { limitZoom, NO_ZOOM, type Point, type Size, type Zoom, zoomAt } from "#/ui/attachments/viewer/zoom";

interface Scene {
  index: number;
  count: number;
  screen: Size;
  /** The current picture, as large as it is shown without zoom. */
  picture: Size;
  onTurn: (index: number) => void;
}

const GAP = 16;

/** The distance of a picture from the start of the row, in points. */
export const getPlace = (index: number, width: number): number => index * (width + GAP);

const TAP_SLACK = 10;
const DOUBLE_TAP_MILLISECONDS = 300;
const DOUBLE_TAP_SCALE = 2.5;
/** Points for each millisecond. */
const FLING_SPEED = 0.3;

const getMiddle = ([first, second = first]: readonly [Point, Point?]): Point => ({
  x: (first.x + second.x) / 2,
  y: (first.y + second.y) / 2,
});

const getDistance = ([first, second]: readonly [Point, Point?]): number =>
  second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;

/** Moves a row of pictures, and zooms into the current one. */
export class GalleryMotion {
  /** How far the whole row is moved, in points. */
  readonly shift = new Animated.Value(0);
  readonly scale = new Animated.Value(1);
  readonly x = new Animated.Value(0);
  readonly y = new Animated.Value(0);
  readonly handlers: GestureResponderHandlers;

  #scene: Scene = {
    index: 0,
    count: 1,
    screen: { width: 0, height: 0 },
    picture: { width: 0, height: 0 },
    onTurn: () => {},
  };
  #zoom: Zoom = NO_ZOOM;
  #touches: readonly [Point, Point?] = [{ x: 0, y: 0 }];
  /** How far a finger has dragged the row, in points. */
  #dragged = 0;
  #hasPinched = false;
  #lastTap: Point & { time: number } = { x: 0, y: 0, time: 0 };

  constructor() {
    this.handlers = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: (event) => this.#start(event),
      onPanResponderMove: (event) => this.#move(event),
      onPanResponderRelease: (event, { dx, dy, vx }) => {
        const isTap = !this.#hasPinched && Math.hypot(dx, dy) < TAP_SLACK;
        if (isTap) this.#tap(this.#locate(event)[0]);
        else this.#end(vx);
      },
      onPanResponderTerminate: () => this.#end(0),
    }).panHandlers;
  }

  setScene(scene: Scene): void {
    const isNewPicture = scene.index !== this.#scene.index;
    const isNewScreen = scene.screen.width !== this.#scene.screen.width;
    this.#scene = scene;
    if (isNewPicture) this.#apply(NO_ZOOM);
    if (isNewScreen) this.shift.setValue(this.#restingShift());
    else this.#settle();
  }

  turn(step: 1 | -1): void {
    const { index, count, onTurn } = this.#scene;
    const next = index + step;
    if (next >= 0 && next < count) onTurn(next);
    else this.#settle();
  }

  /** Keeps what is at the given point of the window in place, or without one what is in the middle. */
  zoomBy(factor: number, point?: Point): void {
    const center = point ? this.#fromMiddle(point) : { x: 0, y: 0 };
    this.#apply(this.#limit(zoomAt(this.#zoom, center, this.#zoom.scale * factor)));
  }

  resetZoom(): void {
    this.#animate(NO_ZOOM);
  }

  #fromMiddle({ x, y }: Point): Point {
    const { width, height } = this.#scene.screen;
    return { x: x - width / 2, y: y - height / 2 };
  }

  #locate({ nativeEvent }: GestureResponderEvent): readonly [Point, Point?] {
    const [first, second] = nativeEvent.touches.map(({ pageX, pageY }) =>
      this.#fromMiddle({ x: pageX, y: pageY }),
    );
    return [first ?? this.#fromMiddle({ x: nativeEvent.pageX, y: nativeEvent.pageY }), second];
  }

  #limit(zoom: Zoom): Zoom {
    return limitZoom(zoom, this.#scene.picture, this.#scene.screen);
  }

  #apply(zoom: Zoom): void {
    this.#zoom = zoom;
    this.scale.setValue(zoom.scale);
    this.x.setValue(zoom.x);
    this.y.setValue(zoom.y);
  }

  #animate(zoom: Zoom): void {
    this.#zoom = zoom;
    const options = { duration: 200, useNativeDriver: false };
    Animated.parallel([
      Animated.timing(this.scale, { toValue: zoom.scale, ...options }),
      Animated.timing(this.x, { toValue: zoom.x, ...options }),
      Animated.timing(this.y, { toValue: zoom.y, ...options }),
    ]).start();
  }

  #restingShift(): number {
    return -getPlace(this.#scene.index, this.#scene.screen.width);
  }

  #settle(): void {
    Animated.timing(this.shift, {
      toValue: this.#restingShift(),
      duration: 200,
      useNativeDriver: false,
    }).start();
  }

  #start(event: GestureResponderEvent): void {
    this.#touches = this.#locate(event);
    this.#dragged = 0;
    this.#hasPinched = false;
  }

  #move(event: GestureResponderEvent): void {
    const before = this.#touches;
    const now = this.#locate(event);
    this.#touches = now;
    // When a second finger comes or goes, the middle between them jumps. The picture mustn't.
    if (!before[1] !== !now[1]) return;

    const [from, to] = [getMiddle(before), getMiddle(now)];
    const move = { x: to.x - from.x, y: to.y - from.y };
    if (now[1]) {
      this.#hasPinched = true;
      const grown = zoomAt(this.#zoom, from, (this.#zoom.scale * getDistance(now)) / getDistance(before));
      this.#apply({ ...grown, x: grown.x + move.x, y: grown.y + move.y });
    } else if (this.#zoom.scale > 1) {
      this.#apply(this.#limit({ ...this.#zoom, x: this.#zoom.x + move.x, y: this.#zoom.y + move.y }));
    } else {
      this.#dragged += move.x;
      this.shift.setValue(this.#restingShift() + this.#dragged);
    }
  }

  #end(speed: number): void {
    this.#animate(this.#limit(this.#zoom));
    const isFar = Math.abs(this.#dragged) > this.#scene.screen.width / 3;
    const isFlung = Math.abs(speed) > FLING_SPEED && speed * this.#dragged > 0;
    if (isFar || isFlung) this.turn(this.#dragged < 0 ? 1 : -1);
    else this.#settle();
  }

  #tap(point: Point): void {
    const last = this.#lastTap;
    const time = Date.now();
    const isDouble =
      time - last.time < DOUBLE_TAP_MILLISECONDS &&
      Math.hypot(point.x - last.x, point.y - last.y) < 4 * TAP_SLACK;
    this.#lastTap = { ...point, time: isDouble ? 0 : time };
    if (isDouble)
      this.#animate(
        this.#zoom.scale > 1 ? NO_ZOOM : this.#limit(zoomAt(this.#zoom, point, DOUBLE_TAP_SCALE)),
      );
  }
}
