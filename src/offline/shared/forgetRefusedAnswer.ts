import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { syncPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";

/** For an answer that the service has refused, and that the person gives up. */
export async function forgetRefusedAnswer(
  organizationId: number,
  workOrderId: number,
  rowId: number,
): Promise<void> {
  await mergeAndSavePendingWorkOrder(organizationId, workOrderId, (record) => {
    const {
      value: _value,
      notes: _notes,
      checklistOperations: _items,
      ...row
    } = record.procedureData?.[rowId] ?? {};
    return { ...record, procedureData: { ...record.procedureData, [rowId]: row } };
  });
  // Finds out whether anything else was refused.
  await syncPendingWorkOrder(organizationId, workOrderId, { isQuiet: true });
}
