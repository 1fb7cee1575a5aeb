import { Errand } from "#/data/graphql/Errand";
import { onSessionEnd } from "#/data/session";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { type SyncState, updateSyncingWorkOrder } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";

/** One attempt to send a work order's changes. If the person signs out meanwhile, it has no further effect. */
export class SyncJob extends Errand {
  constructor(readonly ids: { organizationId: number; workOrderId: number }) {
    super(ids.organizationId);
  }

  /** Gives the function that stops listening. */
  onOver(listener: () => void): () => void {
    return onSessionEnd(listener);
  }

  dispatch(action: Parameters<typeof store.dispatch>[0]): void {
    if (!this.isOver) store.dispatch(action);
  }

  setState(workOrder: SyncState | null): void {
    this.dispatch(updateSyncingWorkOrder({ ...this.ids, workOrder }));
  }

  async updateRecord(update: (record: PendingWorkOrder) => PendingWorkOrder | null): Promise<void> {
    if (!this.isOver)
      await mergeAndSavePendingWorkOrder(this.ids.organizationId, this.ids.workOrderId, update);
  }
}
