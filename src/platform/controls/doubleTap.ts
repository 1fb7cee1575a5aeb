/** Of a press. */
export interface PressEvent {
  nativeEvent: { pageX: number; pageY: number; timestamp?: number };
}

/** In milliseconds. */
const DOUBLE_TAP = 500;
/** In points: fingers don't hit the same point twice. */
const SLACK = 24;

let last = { pageX: 0, pageY: 0, timestamp: -DOUBLE_TAP };

/** Whether the finger has just tapped this place before. */
export function isSecondTap({ nativeEvent }: PressEvent): boolean {
  const { pageX, pageY, timestamp = Date.now() } = nativeEvent;
  const isSecond =
    timestamp - last.timestamp < DOUBLE_TAP && Math.hypot(pageX - last.pageX, pageY - last.pageY) < SLACK;
  last = { pageX, pageY, timestamp };
  return isSecond;
}
