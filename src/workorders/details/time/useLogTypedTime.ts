import { useApolloClient } from "@apollo/client/react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import { useIsOffline } from "#/data/store/offlineSettings";
import { useWorkOrderTimeFormConnector } from "#/data/store/workOrderTimeForm";
import { fetchTimeIds, hasTypedTimeArrived } from "#/offline/shared/fetchUnloggedTime";
import { COULD_NOT_LOG } from "#/workorders/details/time/useRunCreateWorkOrderTime";

/** Says whether it was logged. */
export type CreateTime = (
  entry: IWorkOrderTimeInput,
  options: { sentAfterIds?: number[] },
) => Promise<boolean>;

const report = (error: unknown) => void logErrorAndGetMessage(error, "useLogTypedTime");

/** Logs the time of a work order's draft only once, even if it is submitted again because an answer was lost. */
export function useLogTypedTime(workOrderId: number, createTime: CreateTime) {
  const { form, onChangeForm } = useWorkOrderTimeFormConnector(workOrderId);
  const isOffline = useIsOffline();
  const client = useApolloClient();

  async function sendFirst(entry: IWorkOrderTimeInput): Promise<boolean> {
    const isSignedIn = watchSession();
    // If the earlier entries can't be loaded, the time is logged all the same.
    const ids = await fetchTimeIds(entry).catch(report);
    if (!isSignedIn()) return false;
    const noteSent = () => ids && onChangeForm({ sentAfter: { userId: entry.userId, ids } });
    noteSent();
    const isLogged = await createTime(entry, {});
    // If the sheet was closed meanwhile, the note went with the draft, and the draft comes back without it.
    if (!isLogged) noteSent();
    return isLogged;
  }

  async function sendAgain(entry: IWorkOrderTimeInput, earlierIds: number[]): Promise<boolean> {
    const hasArrived = await hasTypedTimeArrived(entry, earlierIds).catch(report);
    if (hasArrived === false) return createTime(entry, {});
    // The lost answer would have brought the new totals. If this fails, each screen says so itself.
    if (hasArrived) client.refetchQueries({ include: "active" }).catch(() => {});
    else showErrorAlert(COULD_NOT_LOG);
    return !!hasArrived;
  }

  return (entry: IWorkOrderTimeInput): Promise<boolean> => {
    const sentAfterIds = form?.sentAfter?.userId === entry.userId ? form?.sentAfter?.ids : undefined;
    if (isOffline) return createTime(entry, { sentAfterIds });
    return sentAfterIds ? sendAgain(entry, sentAfterIds) : sendFirst(entry);
  };
}
