import type { IFormRowType } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingWorkOrder } from "#/data/store/offlineData";
import type { PendingChange } from "#/offline/pending/mergeChange";

/** -1 is never given. */
const getLowestId = (record: PendingWorkOrder): number =>
  Math.min(
    -1,
    ...Object.values(record.procedureData ?? {})
      .flatMap((row) => row.valueAttachmentsOperations ?? [])
      .map(({ attachmentId }) => attachmentId ?? 0),
  );

/** Added files get their ids from the record: two that are ready at once, or a restart between them, must not share one. */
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
