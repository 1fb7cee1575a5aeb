import { use } from "react";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { AuthUserContext } from "#/session/AuthUserContext";
import { toTimeEntry } from "#/workorders/details/time/toTimeEntry";
import { useRunCreateWorkOrderTime } from "#/workorders/details/time/useRunCreateWorkOrderTime";
import type { SingleStopwatch } from "#/workorders/details/time/useSingleStopwatch";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";

/** The work orders whose time is on its way. One stopwatch has a stop button on several screens at once. */
const beingLogged = new Set<number>();

/** Stops a stopwatch and makes a time entry of it. Where that fails, it stays paused with all its time. */
export function useLogStopwatch(from: string, isOffline: boolean) {
  const { user, organization } = use(AuthUserContext);
  const createTime = useRunCreateWorkOrderTime(from);
  const updatePending = useOfflineUpdatePendingMutation(organization?.id ?? 0);

  async function log(timeEntry: IWorkOrderTimeInput): Promise<boolean> {
    const { workOrderId, userId } = timeEntry;
    const isOwn = !userId || userId === user?.id;
    if (!isOffline || !isOwn) return (await createTime(timeEntry, userId)).success;
    await updatePending(workOrderId, { timeEntry });
    return true;
  }

  return async (stopwatch: SingleStopwatch): Promise<void> => {
    const entry = toTimeEntry(stopwatch.stopwatchState);
    const { workOrderId } = entry;
    if (!workOrderId || beingLogged.has(workOrderId)) return;
    stopwatch.stopStopwatch();
    beingLogged.add(workOrderId);
    if (await log(entry).finally(() => beingLogged.delete(workOrderId))) stopwatch.resetStopwatch();
  };
}
