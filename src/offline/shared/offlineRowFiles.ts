import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { IFormRowAttachmentOperation } from "#/data/schema.generated";
import type { PendingAttachmentOperation, PendingRowData } from "#/data/store/offlineData";
import type { LocalFile } from "#/data/upload/LocalFile";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { UploadResult } from "#/data/upload/UploadResult";
import { moveFileToWorkOrderFolder } from "#/offline/files/moveFileToWorkOrderFolder";
import { changeRowFiles } from "#/offline/pending/changeRowFiles";
import { recordChange } from "#/offline/shared/recordChange";
import type { AttachmentOperation } from "#/procedures/shared/fillRowProps";

interface Place {
  organizationId: number;
  workOrderId: number;
}

/** Keeps a picked file with the work order, and describes it as if it were uploaded. Null if that fails. */
export async function keepRowFile(
  { organizationId, workOrderId }: Place,
  file: LocalFile,
): Promise<UploadResult | null> {
  const { name, type, width, height } = file;
  try {
    const { id, path } = await moveFileToWorkOrderFolder(organizationId, workOrderId, file);
    return {
      fileId: id,
      originalUrl: path,
      resizableUrl: isImageMime(type) ? path : "",
      fileName: name,
      mimeType: type ?? null,
      width,
      height,
    };
  } catch (error) {
    logErrorAndGetMessage(error, "Offline:moveFileToWorkOrderFolder");
    return null;
  }
}

export const isRemoved = (row: PendingRowData, { attachmentId }: PendingAttachmentOperation): boolean =>
  !!row.valueAttachmentsOperations?.some(
    (other) => other.operation === IFormRowAttachmentOperation.Remove && other.attachmentId === attachmentId,
  );

/** Those that wait for the person. */
export const getRefusedFiles = (row: PendingRowData = {}): PendingAttachmentOperation[] =>
  (row.valueAttachmentsOperations ?? []).filter((file) => file.refusal && !isRemoved(row, file));

/** The device's file that `keepRowFile` has described. */
export const toLocalFile = ({
  originalUrl,
  fileName,
  mimeType,
  width,
  height,
}: Partial<UploadResult>): LocalFile => ({
  uri: originalUrl ?? "",
  name: fileName ?? "",
  type: mimeType ?? "FILE",
  width,
  height,
});

/** Records files as added to a procedure's row offline, or removed. False if that fails. */
export const recordRowFiles = (
  { organizationId, workOrderId }: Place,
  row: { id: number; label?: string },
  operations: readonly AttachmentOperation[],
): Promise<boolean> =>
  recordChange(organizationId, workOrderId, (record) => changeRowFiles(record, row, operations));
