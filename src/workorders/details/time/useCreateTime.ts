import { use } from "react";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useRunCreateWorkOrderTime } from "#/workorders/details/time/useRunCreateWorkOrderTime";

/** Gives the function that logs time and says whether that worked. Offline, one's own time waits on the device. */
export function useCreateTime(from: string, isOffline: boolean) {
  const { user, organization } = use(AuthUserContext);
  const createTime = useRunCreateWorkOrderTime(from);
  const updatePending = useOfflineUpdatePendingMutation(organization?.id ?? 0);

  return async (timeEntry: IWorkOrderTimeInput): Promise<boolean> => {
    const { workOrderId, userId } = timeEntry;
    const isOwn = !userId || userId === user?.id;
    if (!isOffline || !isOwn) return (await createTime(timeEntry, userId)).success;
    await updatePending(workOrderId, { timeEntry });
    return true;
  };
}
