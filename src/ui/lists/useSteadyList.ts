import { useEffect, useState } from "react";

/** Browsers look for what was tapped only after the finger has left. */
const TAP_DELAY = 150;

/** The latest value, but the old one for as long as a finger is on the list: what it aims at must not move away. */
export function useSteadyWhileTouched<Value>(latest: Value) {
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
    touchHandlers: { onTouchStart: () => setFinger("down"), onTouchEnd: lift, onTouchCancel: lift },
  };
}
