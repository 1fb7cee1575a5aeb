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

/**
 * Adds what was done to the files of a procedure's row. The ids of added ones count on from the record's lowest, so that
 * no two are the same, even after a restart.
 */
export function changeRowFiles(
  record: PendingWorkOrder,
  { id, label }: { id: number; label?: string },
  operations: readonly PendingAttachmentOperation[],
): PendingChange {
  const lowestId = getLowestId(record);
  const earlier = record.procedureData?.[id]?.valueAttachmentsOperations ?? [];
  // If the app ends just after it has recorded a file, it records it again.
  const isKnown = ({ attachmentId, attachment }: PendingAttachmentOperation) =>
    !attachmentId && earlier.some((other) => other.attachment?.originalUrl === attachment?.originalUrl);
  const valueAttachmentsOperations = [
    ...earlier,
    ...operations
      .filter((operation) => !isKnown(operation))
      .map((operation, index) => ({
        ...operation,
        attachmentId: operation.attachmentId ?? lowestId - 1 - index,
      })),
  ];
  const filledAt = new Date().toISOString();
  return { procedureData: { [id]: { label, filledAt, valueAttachmentsOperations } } };
}
