import { useState } from "react";
import { callLimiter } from "#/ui/controls/callLimiter";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

/** Lets one call a second through, however often the component is drawn meanwhile. */
export function useCallLimiter<Arguments extends unknown[]>(callback: (...args: Arguments) => void) {
  const latest = useMemoizedCallback(callback);
  const [limited] = useState(() => callLimiter(latest, 1000));
  return limited;
}
