import { useState } from "react";
import { setIgnoreInactivityTimer } from "#/session/workstationActivity";
import { type StopwatchSource, trackStopwatchEvent } from "#/workorders/details/time/trackStopwatchEvent";
import type { SingleStopwatch } from "#/workorders/details/time/useSingleStopwatch";

/** What the buttons of a started stopwatch do. A shared device signs nobody out while they measure their time. */
export function useStopwatchControls(
  source: StopwatchSource,
  stopwatch: SingleStopwatch,
  onStop: () => Promise<unknown>,
) {
  const [isLogging, setLogging] = useState(false);
  return {
    /** The stopwatch is about to go: what it counted on would be lost. */
    isLogging,
    pause: () => {
      trackStopwatchEvent({ type: "Pause", source });
      setIgnoreInactivityTimer(true);
      stopwatch.stopStopwatch();
    },
    resume: () => {
      trackStopwatchEvent({ type: "Continue", source });
      setIgnoreInactivityTimer(true);
      stopwatch.resumeStopwatch(stopwatch.stopwatchState);
    },
    stop: () => {
      trackStopwatchEvent({ type: "Stop", source });
      setIgnoreInactivityTimer(false);
      setLogging(true);
      return onStop().finally(() => setLogging(false));
    },
  };
}
