import { makeSafePromise } from "#/data/errors/makeSafe";
import { watchSession } from "#/data/session";
import { type PendingWorkOrder, updateCachedWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { CACHED_FILES, type CachedWorkOrder } from "#/offline/files/cachedFiles";
import { writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { getLatestCopy } from "#/offline/shared/getLatestCopy";

export interface Arrived extends PendingWorkOrder {
  /** Taken over as the service gave it. */
  answer?: Partial<CachedWorkOrder> | null;
}

/**
 * Shows on the device's copy of a work order what has just arrived: the connection may go before the copy is renewed.
 * Resolves to whether there is a copy. Never fails.
 */
export const addToCopy = makeSafePromise(
  "Offline:addToCopy",
  async (organizationId: number, workOrderId: number, arrived: Arrived) => {
    const isSignedIn = watchSession();
    const copy = await getLatestCopy(organizationId, workOrderId);
    if (!copy || !isSignedIn()) return false;
    const folder = getCachedWorkOrderPath(organizationId, workOrderId);
    const workOrder = { ...mergeWorkOrderForDisplay(copy, arrived), ...arrived.answer };
    await writeFile(`${folder}/${CACHED_FILES.details}`, workOrder);
    // The person may be offline again, with the old copy on the screen.
    if (isSignedIn()) store.dispatch(updateCachedWorkOrder({ organizationId, workOrderId, workOrder }));
    return true;
  },
);
