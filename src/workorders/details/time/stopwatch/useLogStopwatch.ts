import { useSyncExternalStore } from "react";
import { resetStopwatch, stopStopwatch, type Stopwatch } from "#/data/store/stopwatch";
import { store } from "#/data/store/store";
import { makeListeners } from "#/platform/runtime/makeListeners";
import { withLock } from "#/platform/storage/withLock";
import { getFate, setFate } from "#/workorders/details/time/stopwatch/stopwatchFates";
import { toTimeEntry } from "#/workorders/details/time/toTimeEntry";
import { useCreateTime } from "#/workorders/details/time/useCreateTime";

/** The work orders whose time is on its way. One stopwatch has a stop button on several screens at once. */
const beingLogged = new Set<number>();
const listeners = makeListeners();

function setBeingLogged(workOrderId: number, isLogging: boolean): void {
  if (isLogging) beingLogged.add(workOrderId);
  else beingLogged.delete(workOrderId);
  listeners.call();
}

/** The stopwatch is removed once its time is logged: if it were resumed now, the further time would be lost. */
export const useIsBeingLogged = (workOrderId: number): boolean =>
  useSyncExternalStore(listeners.add, () => beingLogged.has(workOrderId));

const getStopwatch = (workOrderId: number): Stopwatch | undefined => store.getState().stopwatch[workOrderId];

/** Leaves alone another stopwatch that the work order has by now, perhaps the next person's. */
function remove({ workOrderTimeForm: { workOrderId }, startTime }: Stopwatch): void {
  if (getStopwatch(workOrderId)?.startTime === startTime) store.dispatch(resetStopwatch({ workOrderId }));
}

/**
 * Stops a work order's stopwatch and makes a time entry of it. If that fails, it stays paused with all its time. If the
 * service refuses the time, as on a deleted work order, the person can discard it.
 */
export function useLogStopwatch(from: string, isOffline: boolean) {
  const createTime = useCreateTime(from, isOffline);

  async function logOnce(stopwatch: Stopwatch): Promise<boolean> {
    const fate = await getFate(stopwatch);
    if (fate === "LOGGED") return true;
    // Noted before it is sent: the app may end before the answer comes.
    await setFate(stopwatch, "SENT");
    const { organizationId } = stopwatch;
    const isLogged = await createTime(toTimeEntry(stopwatch), {
      organizationId,
      mayHaveArrived: fate === "SENT",
      onDiscard: () => remove(stopwatch),
    });
    if (isLogged) await setFate(stopwatch, "LOGGED");
    return isLogged;
  }

  return async (workOrderId: number): Promise<void> => {
    if (beingLogged.has(workOrderId)) return;
    store.dispatch(stopStopwatch({ workOrderId }));
    const stopwatch = getStopwatch(workOrderId);
    if (!stopwatch) return;
    setBeingLogged(workOrderId, true);
    try {
      if (await withLock(`stopwatch:${workOrderId}`, () => logOnce(stopwatch))) remove(stopwatch);
    } finally {
      setBeingLogged(workOrderId, false);
    }
  };
}
