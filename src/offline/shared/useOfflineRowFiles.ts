import { useState } from "react";
import type { IFormRowType } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import { changeRowFiles } from "#/offline/pending/changeRowFiles";
import { recordChange } from "#/offline/shared/recordChange";
import type { AttachmentOperation } from "#/procedures/shared/fillRowProps";

const toPending = ({ attachment, ...operation }: AttachmentOperation) => ({
  ...operation,
  attachment: { ...attachment, fileId: attachment.fileId ?? undefined },
});

/** Gives the function that records files as added to a procedure's row offline, or removed. False if it fails. */
export function useOfflineRowFiles(organizationId: number, workOrderId: number) {
  const [isSignedIn] = useState(watchSession);
  return async (row: { id: number; type: IFormRowType }, operations: readonly AttachmentOperation[]) =>
    isSignedIn() &&
    recordChange(organizationId, workOrderId, (record) =>
      changeRowFiles(record, row, operations.map(toPending)),
    );
}
