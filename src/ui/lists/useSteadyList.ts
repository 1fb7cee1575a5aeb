import { useEffect, useState } from "react";

/** Browsers look for what was tapped only after the finger has left. */
const TAP_DELAY = 150;

/** What comes in above the rows in sight doesn't move them, unless the list is at its start. Browsers do so anyhow. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/**
 * For a list that others change while it is shown: the latest value, but the old one for as long as a finger is on the
 * list. What it aims at must not move away.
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
