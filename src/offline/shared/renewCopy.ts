import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { updateCachedWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { watchCaching } from "#/offline/caching/watchCaching";
import { CACHED_FILES } from "#/offline/files/cachedFiles";
import { clearPath } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { addToCopy, type Arrived } from "#/offline/shared/addToCopy";
import { getLatestCopy } from "#/offline/shared/getLatestCopy";

interface Ids {
  organizationId: number;
  workOrderId: number;
}

/**
 * Updates the device's copy of a work order on which work has arrived. An old copy would show it as undone the next time
 * offline, and it would be done and logged again. `arrived` is shown even if the connection goes first. Never fails.
 */
export async function renewCopy({ organizationId, workOrderId }: Ids, arrived: Arrived = {}): Promise<void> {
  const isWanted = watchCaching(organizationId, { alsoOffline: true });
  // On a dead line, the new copy is a minute away.
  if (!(await addToCopy(organizationId, workOrderId, arrived))) return;
  // An unfinished copy: if this fails or the app ends, the next update of the cache fetches it.
  await clearPath(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${CACHED_FILES.metadata}`);
  if (!isWanted()) return;
  try {
    const { fetchAndCacheWorkOrder } = await import("#/offline/caching/fetchAndCacheWorkOrder");
    await fetchAndCacheWorkOrder(organizationId, workOrderId, { isWanted });
  } catch (error) {
    if (isWanted()) logErrorAndGetMessage(error, { from: "Offline:renewCopy", organizationId, workOrderId });
  }
  const workOrder = await getLatestCopy(organizationId, workOrderId);
  if (workOrder && isWanted())
    store.dispatch(updateCachedWorkOrder({ organizationId, workOrderId, workOrder }));
}
