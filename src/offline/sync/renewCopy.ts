import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { updateCachedWorkOrder } from "#/data/store/offlineData";
import { fetchAndCacheWorkOrder } from "#/offline/caching/fetchAndCacheWorkOrder";
import { watchCaching } from "#/offline/caching/watchCaching";
import { getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import type { SyncJob } from "#/offline/sync/SyncJob";

/**
 * Updates the device's copy of a work order whose changes have arrived. An old copy would show the work as undone the
 * next time offline, and it would be done and logged again. Never fails.
 */
export async function renewCopy(job: SyncJob): Promise<void> {
  const { organizationId, workOrderId } = job.ids;
  const isWanted = watchCaching(organizationId, { alsoOffline: true });
  try {
    if (!(await getCachedWorkOrderDetails(organizationId, workOrderId))) return;
    const refresh = { refreshDetails: true, refreshComments: true };
    await fetchAndCacheWorkOrder(organizationId, workOrderId, refresh, isWanted);
    const workOrder = await getCachedWorkOrderDetails(organizationId, workOrderId);
    // The person may be offline again, with the old copy on the screen.
    if (workOrder) job.dispatch(updateCachedWorkOrder({ ...job.ids, workOrder }));
  } catch (error) {
    if (isWanted()) logErrorAndGetMessage(error, { from: "Offline:renewCopy", ...job.ids });
  }
}
