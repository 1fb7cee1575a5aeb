import { useState } from "react";

/** The latest value, but the old one for as long as a finger is on the list: what it aims at must not move away. */
export function useSteadyWhileTouched<Value>(latest: Value) {
  const [isTouched, setTouched] = useState(false);
  const [shown, setShown] = useState(latest);
  if (!isTouched && shown !== latest) setShown(latest);
  const release = () => setTouched(false);
  return {
    value: isTouched ? shown : latest,
    touchHandlers: { onTouchStart: () => setTouched(true), onTouchEnd: release, onTouchCancel: release },
  };
}
