import { useSyncExternalStore } from "react";
import { isOffline } from "#/data/store/offlineSettings";
import { resetStopwatch, stopStopwatch, type Stopwatch, updateStopwatchState } from "#/data/store/stopwatch";
import { store } from "#/data/store/store";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { makeListeners } from "#/platform/runtime/makeListeners";
import { logTime } from "#/workorders/shared/time/logTime";
import { toTimeEntry } from "#/workorders/shared/time/toTimeEntry";

/** One stopwatch has a stop button on several screens at once. */
const underWay = new Map<string, Promise<boolean>>();
const listeners = makeListeners();

/** Offline, what still hangs in the dead spot doesn't count. */
const getKey = (workOrderId: number): string => `${workOrderId}-${isOffline(store.getState())}`;

/** The stopwatch is removed once its time is logged: further time, or another category, would be lost with it. */
export const useIsBeingLogged = (workOrderId: number): boolean =>
  useSyncExternalStore(listeners.add, () => underWay.has(getKey(workOrderId)));

const getStopwatch = (workOrderId: number): Stopwatch | undefined => store.getState().stopwatch[workOrderId];

/** Of the sheet in which the stopwatch is described. */
export const getStopwatchFormId = (workOrderId: number): string => `${workOrderId}-stopwatch`;

/** Leaves alone one that runs on since, and another that the work order has by now, perhaps the next person's. */
function remove({ workOrderTimeForm: { workOrderId }, startedAt }: Stopwatch): void {
  if (getStopwatch(workOrderId)?.startedAt !== startedAt) return;
  // What was left there is about this one.
  store.dispatch(workOrderTimeForm.update({ id: getStopwatchFormId(workOrderId), form: null }));
  store.dispatch(resetStopwatch({ workOrderId }));
}

async function log(stopwatch: Stopwatch, from: string): Promise<boolean> {
  const { organizationId, startTime } = stopwatch;
  const { workOrderId } = stopwatch.workOrderTimeForm;
  const { success } = await logTime(toTimeEntry(stopwatch), {
    from,
    organizationId,
    onSend(attempt) {
      // By now the work order may have another one, which this says nothing about.
      if (getStopwatch(workOrderId)?.startTime === startTime)
        store.dispatch(updateStopwatchState({ workOrderId, workOrderTimeForm: { attempt } }));
    },
    onDiscard: () => remove(stopwatch),
  });
  if (success) remove(stopwatch);
  // Whoever has gone on with it offline is still at work.
  return success && !getStopwatch(workOrderId);
}

/**
 * Stops a work order's stopwatch, if there is one, and makes a time entry of it. False if that fails: it then stays
 * paused with all its time. If the service refuses the time, as on a deleted work order, the person can discard it.
 */
export function logStopwatch(workOrderId: number, from: string): Promise<boolean> {
  store.dispatch(stopStopwatch({ workOrderId }));
  const stopwatch = getStopwatch(workOrderId);
  if (!stopwatch) return Promise.resolve(true);
  const key = getKey(workOrderId);
  const run =
    underWay.get(key) ??
    log(stopwatch, from).finally(() => {
      underWay.delete(key);
      listeners.call();
    });
  underWay.set(key, run);
  listeners.call();
  return run;
}
