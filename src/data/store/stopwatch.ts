import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import type { WorkOrderTimeForm } from "#/data/store/workOrderTimeForm";

/** Times in milliseconds. The stopwatch goes on while the app is closed. */
export interface Stopwatch {
  /** The entry that the time goes to. */
  workOrderTimeForm: WorkOrderTimeForm;
  /** The work order's. The person may have gone to another since; earlier versions didn't note it. */
  organizationId?: number;
  /** Counted before the current run. */
  baseTime: number;
  /** The start of the current run. */
  startedAt: number;
  /** The very first start. */
  startTime: number;
  /** 0 while running, else the same as `startedAt`. */
  stoppedAt: number;
}

/** In milliseconds until now. Where the clock was set back during the current run, the runs before it still count. */
export const getCountedTime = ({ baseTime, startedAt, stoppedAt }: Stopwatch): number =>
  baseTime + Math.max(0, (stoppedAt || Date.now()) - startedAt);

/** Where a work order has no stopwatch. */
export const STOPWATCH_INITIAL_STATE: Stopwatch = {
  baseTime: 0,
  startedAt: 0,
  stoppedAt: 0,
  startTime: Date.now(),
  workOrderTimeForm: { workOrderId: 0, type: IWorkOrderTimeType.Work },
};

export const setInitialStopwatchState =
  createAction<Pick<Stopwatch, "workOrderTimeForm" | "baseTime" | "organizationId">>(
    "Stopwatch/SetInitialState",
  );
export const updateStopwatchState = createAction<{
  workOrderId: number;
  workOrderTimeForm: Partial<WorkOrderTimeForm>;
}>("Stopwatch/Update");
export const resumeStopwatch = createAction<{ workOrderId: number }>("Stopwatch/Resume");
export const stopStopwatch = createAction<{ workOrderId: number }>("Stopwatch/Stop");
export const resetStopwatch = createAction<{ workOrderId: number }>("Stopwatch/Reset");

/** By work order. */
type Stopwatches = Record<string, Stopwatch>;

/** Changes the stopwatch of a work order that has one. */
function change(
  stopwatches: Stopwatches,
  workOrderId: number,
  update: (stopwatch: Stopwatch) => Stopwatch,
): Stopwatches {
  const stopwatch = stopwatches[workOrderId];
  return stopwatch ? { ...stopwatches, [workOrderId]: update(stopwatch) } : stopwatches;
}

export const stopwatch = makeReducer<Stopwatches>(
  {},
  on(setInitialStopwatchState, (state, first) => {
    const now = Date.now();
    const started = { ...first, startedAt: now, startTime: now, stoppedAt: 0 };
    return { ...state, [first.workOrderTimeForm.workOrderId]: started };
  }),
  on(updateStopwatchState, (state, { workOrderId, workOrderTimeForm }) =>
    change(state, workOrderId, (old) => ({
      ...old,
      workOrderTimeForm: { ...old.workOrderTimeForm, ...workOrderTimeForm, workOrderId },
    })),
  ),
  on(resumeStopwatch, (state, { workOrderId }) =>
    change(state, workOrderId, (old) =>
      old.stoppedAt ? { ...old, startedAt: Date.now(), stoppedAt: 0 } : old,
    ),
  ),
  on(stopStopwatch, (state, { workOrderId }) =>
    change(state, workOrderId, (old) =>
      old.stoppedAt ? old : { ...old, baseTime: getCountedTime(old), stoppedAt: old.startedAt },
    ),
  ),
  on(resetStopwatch, (state, { workOrderId }) => without(state, workOrderId)),
);

export const useStopwatchStates = (): Stopwatches =>
  useSelector((state: { stopwatch: Stopwatches }) => state.stopwatch);
