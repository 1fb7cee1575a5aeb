import { useDispatch } from "react-redux";
import {
  resumeStopwatch,
  stopStopwatch,
  type Stopwatch,
  STOPWATCH_INITIAL_STATE,
  updateStopwatchState,
  useStopwatchStates,
} from "#/data/store/stopwatch";
import type { WorkOrderTimeForm } from "#/data/store/workOrderTimeForm";

export const isStopwatchRunning = ({ startedAt, stoppedAt }: Stopwatch): boolean =>
  startedAt !== 0 && stoppedAt === 0;

export type SingleStopwatch = ReturnType<typeof useSingleStopwatch>;

/** The stopwatch of one work order, and what can be done with it. */
export function useSingleStopwatch(workOrderId: number) {
  const dispatch = useDispatch();
  return {
    stopwatchState: useStopwatchStates()[workOrderId] ?? STOPWATCH_INITIAL_STATE,
    update: (changes: { workOrderTimeForm: Partial<WorkOrderTimeForm> }) =>
      void dispatch(updateStopwatchState({ workOrderId, ...changes })),
    resumeStopwatch: () => void dispatch(resumeStopwatch({ workOrderId })),
    stopStopwatch: () => void dispatch(stopStopwatch({ workOrderId })),
  };
}
