import type { IFormRowType } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingWorkOrder } from "#/data/store/offlineData";
import type { PendingChange } from "#/offline/pending/mergeChange";

/** The ids of added files count down from -2. */
const getLowestId = (record: PendingWorkOrder): number =>
  Math.min(
    -1,
    ...Object.values(record.procedureData ?? {})
      .flatMap((row) => row.valueAttachmentsOperations ?? [])
      .map(({ attachmentId }) => attachmentId ?? 0),
  );

/** Counts the ids of added files on from the record's lowest, so that no two are the same, even after a restart. */
export function changeRowFiles(
  record: PendingWorkOrder,
  row: { id: number; type: IFormRowType },
  operations: readonly PendingAttachmentOperation[],
): PendingChange {
  const lowestId = getLowestId(record);
  const valueAttachmentsOperations = [
    ...(record.procedureData?.[row.id]?.valueAttachmentsOperations ?? []),
    ...operations.map((operation, index) => ({
      ...operation,
      attachmentId: operation.attachmentId ?? lowestId - 1 - index,
    })),
  ];
  const change = { filledAt: new Date().toISOString(), cachedType: row.type, valueAttachmentsOperations };
  return { procedureData: { [row.id]: change } };
}
