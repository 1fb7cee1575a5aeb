import { watchOrganization } from "#/data/session";
import { store } from "#/data/store/store";
import { unsentWork } from "#/offline/shared/unsentWork";
import { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";

/**
 * Sends the work that a sign-out or the end of the app has interrupted. What failed before
 * is shown as failed, and waits for the person to send it again. Never fails.
 */
export async function resumeOfflineWork(organizationId: number, isOffline: () => boolean): Promise<void> {
  const isSameOrganization = watchOrganization(organizationId);
  await unsentWork.forgetSentFiles();
  if (!isSameOrganization() || isOffline()) return;
  const { syncData } = store.getState().offlineSyncing;
  await syncPendingWorkOrders(organizationId, (id) => !syncData[organizationId]?.[id]?.error);
}
