import { useEffect, useState } from "react";

/** In milliseconds. Browsers find out what was tapped only after the finger has left the screen. */
const TAP_DELAY = 150;

/** Rows added above the visible ones don't move them, unless the list is at its start. Browsers do this anyway. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/**
 * For a list that other people change while it is shown. It stays as it is while a finger is on it, so that nobody taps
 * a row that has just moved there.
 */
export function useSteadyList<Value>(latest: Value) {
  const [finger, setFinger] = useState<"away" | "down" | "lifted">("away");
  const [shown, setShown] = useState(latest);
  if (finger === "away" && shown !== latest) setShown(latest);

  useEffect(() => {
    if (finger !== "lifted") return undefined;
    const timer = setTimeout(() => setFinger("away"), TAP_DELAY);
    return () => clearTimeout(timer);
  }, [finger]);

  const lift = () => setFinger("lifted");
  return {
    value: finger === "away" ? latest : shown,
    listProps: {
      maintainVisibleContentPosition: KEEP_PLACE,
      onTouchStart: () => setFinger("down"),
      onTouchEnd: lift,
      onTouchCancel: lift,
    },
  };
}
