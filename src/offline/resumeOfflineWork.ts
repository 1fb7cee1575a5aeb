import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { watchOrganization } from "#/data/session";
import { store } from "#/data/store/store";
import { unsentWork } from "#/offline/shared/unsentWork";
import { syncPendingWorkOrders } from "#/offline/sync/syncPendingWorkOrders";

/**
 * Sends the work that was kept at a sign-out, and the work that was on its way when the app ended. What failed before
 * is shown as failed, and waits for the person to send it again. Never fails.
 */
export async function resumeOfflineWork(
  { organizationId, userId }: { organizationId: number; userId: number },
  isOffline: () => boolean,
): Promise<void> {
  const isSameOrganization = watchOrganization(organizationId);
  await unsentWork.restoreFor(userId).catch((error) => void logErrorAndGetMessage(error, "Offline:restore"));
  await unsentWork.forgetSentFiles();
  if (!isSameOrganization() || isOffline()) return;
  const { syncData } = store.getState().offlineSyncing;
  await syncPendingWorkOrders(organizationId, (id) => !syncData[organizationId]?.[id]?.error);
}
