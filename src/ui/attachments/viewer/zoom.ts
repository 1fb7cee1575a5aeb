export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** `scale` is 1 where the picture fits the screen. `x` and `y` are the distance of its middle from the screen's. */
export interface Zoom extends Point {
  scale: number;
}

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };
const MAX_SCALE = 6;

/** Changes the scale, and keeps what is at `point` in place. Points count from the middle of the screen. */
export function zoomAt(zoom: Zoom, point: Point, scale: number): Zoom {
  const change = scale / zoom.scale;
  return {
    scale,
    x: point.x - (point.x - zoom.x) * change,
    y: point.y - (point.y - zoom.y) * change,
  };
}

const between = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** Keeps the scale between 1 and `MAX_SCALE`, and the picture where it leaves no needless gap at the screen's edges. */
export function limitZoom(zoom: Zoom, picture: Size, screen: Size): Zoom {
  const { scale, x, y } = zoomAt(zoom, { x: 0, y: 0 }, between(zoom.scale, 1, MAX_SCALE));
  const mostX = Math.max(0, (picture.width * scale - screen.width) / 2);
  const mostY = Math.max(0, (picture.height * scale - screen.height) / 2);
  return { scale, x: between(x, -mostX, mostX), y: between(y, -mostY, mostY) };
}
