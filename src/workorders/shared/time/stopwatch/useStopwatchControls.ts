import {
  type StopwatchSource,
  trackStopwatchEvent,
} from "#/workorders/shared/time/stopwatch/trackStopwatchEvent";
import { useIsBeingLogged } from "#/workorders/shared/time/stopwatch/logStopwatch";
import type { SingleStopwatch } from "#/workorders/shared/time/stopwatch/useSingleStopwatch";

/** What the buttons of a started stopwatch do. */
export function useStopwatchControls(
  source: StopwatchSource,
  stopwatch: SingleStopwatch,
  onStop: () => Promise<unknown>,
) {
  return {
    isLogging: useIsBeingLogged(stopwatch.stopwatchState.workOrderTimeForm.workOrderId),
    pause: () => {
      trackStopwatchEvent({ type: "Pause", source });
      stopwatch.stopStopwatch();
    },
    resume: () => {
      trackStopwatchEvent({ type: "Continue", source });
      stopwatch.resumeStopwatch();
    },
    stop: () => {
      trackStopwatchEvent({ type: "Stop", source });
      return onStop();
    },
  };
}
