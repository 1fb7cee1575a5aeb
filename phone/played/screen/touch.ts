import type { App } from "../App";
import type { View } from "./View";

/** In points for each frame: slow enough not to count as a fling. */
const STEP = 5;

/** In milliseconds: a journey taps faster than any person, and all views are in one place. */
const PAUSE = 500;

let last = -PAUSE;

/** Puts a finger on the view, moves it down so far, and lifts it. React Native decides who gets the touch. */
export function touch({ screen, clock }: App, view: View, distance = 0): void {
  let timestamp = Math.max(clock.now(), last + PAUSE);
  const send = (type: string, y: number) => {
    timestamp += 16;
    // The place on a view counts from the one that lies below the finger by now.
    const place = { pageX: 5, pageY: 5 + y, locationX: 5, locationY: (5 + y) % screen.measure(view).height };
    const finger = { identifier: 0, target: view.tag, timestamp, ...place };
    const touches = type === "topTouchEnd" ? [] : [finger];
    screen.fire(view, type, { ...finger, touches, changedTouches: [finger] });
  };
  send("topTouchStart", 0);
  for (let y = STEP; y <= distance; y += STEP) send("topTouchMove", y);
  send("topTouchEnd", distance);
  last = timestamp;
}
