import type { App } from "../App";
import type { View } from "./View";

/** In points for each frame: slow enough not to count as a fling. */
const STEP = 5;

/** In milliseconds: a journey taps faster than any person, and all views are in one place. */
const PAUSE = 500;

let last = -PAUSE;

/**
 * Puts a finger on the view, moves it down so far (or up, if negative), and lifts it. React Native decides who gets the
 * touch. A `palm` may rest on the screen before.
 */
export function touch({ screen, clock }: App, view: View, distance = 0, palm = false): void {
  let timestamp = Math.max(clock.now(), last + PAUSE);
  const send = (type: string, y: number, identifier = 0) => {
    timestamp += 16;
    // The place on a view counts from the one that lies below the finger by now.
    const place = { pageX: 5, pageY: 5 + y, locationX: 5, locationY: (5 + y) % screen.measure(view).height };
    const finger = { identifier, target: view.tag, timestamp, ...place };
    const fingers = [finger];
    // Of a move there is an event for each finger, but only the last one arrives.
    if (palm && type === "topTouchMove") fingers.push({ ...finger, identifier: 1, pageY: 5, locationY: 5 });
    const touches = type === "topTouchEnd" ? [] : fingers;
    screen.fire(view, type, { ...fingers.at(-1), touches, changedTouches: fingers });
  };
  if (palm) send("topTouchStart", 0, 1);
  send("topTouchStart", 0);
  for (let moved = STEP; moved <= Math.abs(distance); moved += STEP) {
    send("topTouchMove", Math.sign(distance) * moved);
  }
  send("topTouchEnd", distance);
  last = timestamp;
}
