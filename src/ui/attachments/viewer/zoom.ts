export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How much larger a picture is than the screen needs, and how far its middle has moved from the screen's. */
export interface Zoom extends Point {
  scale: number;
}

export const NO_ZOOM: Zoom = { scale: 1, x: 0, y: 0 };
const MAX_SCALE = 6;

/** Changes the scale and keeps in place what lies under the point. Points count from the middle of the screen. */
export function zoomAt(zoom: Zoom, point: Point, scale: number): Zoom {
  const change = scale / zoom.scale;
  return {
    scale,
    x: point.x - (point.x - zoom.x) * change,
    y: point.y - (point.y - zoom.y) * change,
  };
}

const between = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** No smaller than the screen allows, and never moved so far that its edge leaves the screen's. */
export function limitZoom(zoom: Zoom, picture: Size, screen: Size): Zoom {
  const { scale, x, y } = zoomAt(zoom, { x: 0, y: 0 }, between(zoom.scale, 1, MAX_SCALE));
  const mostX = Math.max(0, (picture.width * scale - screen.width) / 2);
  const mostY = Math.max(0, (picture.height * scale - screen.height) / 2);
  return { scale, x: between(x, -mostX, mostX), y: between(y, -mostY, mostY) };
}
