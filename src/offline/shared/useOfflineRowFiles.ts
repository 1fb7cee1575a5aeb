import { useState } from "react";
import type { IFormRowType } from "#/data/schema.generated";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { mergeChange } from "#/offline/pending/mergeChange";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { watchSession } from "#/offline/session";
import type { AttachmentOperation } from "#/procedures/shared/fillRowProps";

/** -1 is never given. */
const getLowestId = (record: PendingWorkOrder): number =>
  Math.min(
    -1,
    ...Object.values(record.procedureData ?? {})
      .flatMap((row) => row.valueAttachmentsOperations ?? [])
      .map(({ attachmentId }) => attachmentId ?? 0),
  );

/** Gives the function that records files added to a procedure's row offline, or removed from it. */
export function useOfflineRowFiles(organizationId: number, workOrderId: number) {
  const [isSignedIn] = useState(watchSession);
  return async (row: { id: number; type: IFormRowType }, operations: readonly AttachmentOperation[]) => {
    if (!isSignedIn()) return;
    // From the record itself: two files that are ready at once, or a restart between them, must not share an id.
    await mergeAndSavePendingWorkOrder(organizationId, workOrderId, (record) => {
      const lowestId = getLowestId(record);
      const valueAttachmentsOperations = [
        ...(record.procedureData?.[row.id]?.valueAttachmentsOperations ?? []),
        ...operations.map((operation, index) => ({
          ...operation,
          attachment: { ...operation.attachment, fileId: operation.attachment.fileId ?? undefined },
          attachmentId: operation.attachmentId ?? lowestId - 1 - index,
        })),
      ];
      const change = { filledAt: new Date().toISOString(), cachedType: row.type, valueAttachmentsOperations };
      return mergeChange(record, { procedureData: { [row.id]: change } });
    });
  };
}
