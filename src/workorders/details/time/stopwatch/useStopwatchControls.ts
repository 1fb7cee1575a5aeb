import { useState } from "react";
import {
  type StopwatchSource,
  trackStopwatchEvent,
} from "#/workorders/details/time/stopwatch/trackStopwatchEvent";
import type { SingleStopwatch } from "#/workorders/details/time/stopwatch/useSingleStopwatch";

/** What the buttons of a started stopwatch do. */
export function useStopwatchControls(
  source: StopwatchSource,
  stopwatch: SingleStopwatch,
  onStop: () => Promise<unknown>,
) {
  const [isLogging, setLogging] = useState(false);
  return {
    /** The stopwatch is removed once its time is logged: if it were resumed now, the further time would be lost. */
    isLogging,
    pause: () => {
      trackStopwatchEvent({ type: "Pause", source });
      stopwatch.stopStopwatch();
    },
    resume: () => {
      trackStopwatchEvent({ type: "Continue", source });
      stopwatch.resumeStopwatch(stopwatch.stopwatchState);
    },
    stop: () => {
      trackStopwatchEvent({ type: "Stop", source });
      setLogging(true);
      return onStop().finally(() => setLogging(false));
    },
  };
}
