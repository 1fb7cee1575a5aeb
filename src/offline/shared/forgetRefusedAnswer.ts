import { persistor } from "#/data/store/store";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { withoutAnswers } from "#/offline/shared/rowAnswers";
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
    const row = record.procedureData?.[rowId] ?? {};
    const left = { ...row, ...withoutAnswers(row, row), attempt: undefined, refusal: undefined };
    return { ...record, procedureData: { ...record.procedureData, [rowId]: left } };
  });
  // Finds out whether anything else was refused.
  await syncQuietly(organizationId, workOrderId);
}
