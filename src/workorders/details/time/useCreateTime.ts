import { use } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { fetchUnloggedTime } from "#/offline/shared/fetchUnloggedTime";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { AuthUserContext } from "#/session/AuthUserContext";
import {
  COULD_NOT_LOG,
  useRunCreateWorkOrderTime,
} from "#/workorders/details/time/useRunCreateWorkOrderTime";

interface Options {
  /** The work order's organization, if it may not be the current one. */
  organizationId?: number;
  /** The time of a stopwatch was sent before, and the answer may have been lost. */
  mayHaveArrived?: boolean;
  /** The same for typed time: the entries that were there before it. Only for offline mode; online the sheet checks. */
  sentAfterIds?: number[];
  /** Offered to the person if the service refuses the time. */
  onDiscard?: () => void;
}

/** Gives the function that logs time and says whether that worked. Offline, people's own time waits on the device. */
export function useCreateTime(from: string, isOffline: boolean) {
  const { user, organization } = use(AuthUserContext);
  const createTime = useRunCreateWorkOrderTime(from);
  const updatePending = useOfflineUpdatePendingMutation(organization?.id ?? 0);

  function tell(error: unknown): false {
    logErrorAndGetMessage(error, from);
    showErrorAlert(COULD_NOT_LOG);
    return false;
  }

  return (
    entry: IWorkOrderTimeInput,
    { organizationId, mayHaveArrived, sentAfterIds, onDiscard }: Options = {},
  ): Promise<boolean> => {
    const send = async (unsent: IWorkOrderTimeInput | null) =>
      !unsent || (await createTime(unsent, unsent.userId, onDiscard)).success;
    const isOwn = !entry.userId || entry.userId === user?.id;
    if (isOffline && isOwn) {
      const timeEntry = {
        ...entry,
        ...(mayHaveArrived && { mayHaveArrived }),
        ...(sentAfterIds && { sentAfterIds }),
      };
      return updatePending(entry.workOrderId, { timeEntry }, organizationId);
    }
    return mayHaveArrived && !isOffline ? fetchUnloggedTime(entry, user?.id).then(send, tell) : send(entry);
  };
}
