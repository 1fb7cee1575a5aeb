import { makeSafePromise } from "#/data/errors/makeSafe";
import { updateSyncingWorkOrder } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { readPendingWorkOrder } from "#/offline/pending/pendingRecords";
import { logger } from "#/outside/logger";

/** Forgets a synchronization that has nothing left to send; else its work order could never be opened again. */
export const clearBrickedSyncingState = makeSafePromise(
  "clearBrickedSyncingState",
  async (organizationId: number, workOrderId: number) => {
    const record = await readPendingWorkOrder(organizationId, workOrderId);
    const { syncingMeta } = store.getState().offlineSyncing;
    // A synchronization under way ends by itself, and counts the work order as arrived.
    if (record || syncingMeta[organizationId]?.isSyncing) return;
    logger.warn("Clearing syncing state in bricked work order", { organizationId, workOrderId });
    store.dispatch(updateSyncingWorkOrder({ organizationId, workOrderId, workOrder: null }));
  },
);
