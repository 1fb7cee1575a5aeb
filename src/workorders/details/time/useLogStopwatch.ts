import { resetStopwatch, stopStopwatch } from "#/data/store/stopwatch";
import { store } from "#/data/store/store";
import { toTimeEntry } from "#/workorders/details/time/toTimeEntry";
import { useCreateTime } from "#/workorders/details/time/useCreateTime";

/** The work orders whose time is on its way. One stopwatch has a stop button on several screens at once. */
const beingLogged = new Set<number>();

/** Stops a work order's stopwatch and makes a time entry of it. Where that fails, it stays paused with all its time. */
export function useLogStopwatch(from: string, isOffline: boolean) {
  const createTime = useCreateTime(from, isOffline);

  return async (workOrderId: number): Promise<void> => {
    const stopwatch = store.getState().stopwatch[workOrderId];
    if (!stopwatch || beingLogged.has(workOrderId)) return;
    store.dispatch(stopStopwatch({ workOrderId }));
    beingLogged.add(workOrderId);
    if (await createTime(toTimeEntry(stopwatch)).finally(() => beingLogged.delete(workOrderId)))
      store.dispatch(resetStopwatch({ workOrderId }));
  };
}
