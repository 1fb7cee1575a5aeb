import { persistor } from "#/data/store/store";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { syncQuietly } from "#/offline/shared/syncQuietly";

/** For an answer that was marked as failed, and that the person has given anew, or gives up. */
export async function forgetRefusedAnswer(
  organizationId: number,
  workOrderId: number,
  rowId: number,
): Promise<void> {
  // What takes its place must be on the device first.
  await persistor.flush();
  await mergeAndSavePendingWorkOrder(organizationId, workOrderId, (record) => {
    const {
      value: _value,
      notes: _notes,
      checklistOperations: _items,
      attempt: _attempt,
      refusal: _refusal,
      ...row
    } = record.procedureData?.[rowId] ?? {};
    return { ...record, procedureData: { ...record.procedureData, [rowId]: row } };
  });
  // Finds out whether anything else was refused.
  await syncQuietly(organizationId, workOrderId);
}
