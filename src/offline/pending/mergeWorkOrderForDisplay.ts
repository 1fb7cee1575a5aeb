import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { IFormRowAttachmentOperation, IWorkOrderStatus } from "#/data/schema.generated";
import type { PendingRowData, PendingWorkOrder } from "#/data/store/offlineData";
import { isImageMime } from "#/data/upload/mimeTypes";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { mergeAnswers } from "#/offline/shared/rowAnswers";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** In seconds. */
export const getPendingTime = ({ timeEntries = [] }: PendingWorkOrder): number =>
  timeEntries.reduce((sum, { duration }) => sum + duration, 0);

/** The work order as it will be once the changes have arrived. */
export function mergeWorkOrderForDisplay(
  workOrder: CachedWorkOrder,
  pending?: PendingWorkOrder,
): CachedWorkOrder {
  if (!pending) return workOrder;
  const { status, procedureData, timeEntries } = pending;
  const { form, timeInfo } = workOrder;
  const merged = { ...workOrder };
  if (status && (status !== workOrder.status || workOrder.statusVariant)) {
    Object.assign(merged, { status, statusVariant: null });
    // `statusUser` is who completed the work order, or while it is open who requested it: the cached one is wrong now.
    if ([status, workOrder.status].includes(IWorkOrderStatus.Done))
      Object.assign(merged, { statusUser: null, completer: null, completedAt: null });
    // Whoever reopens a work order does so to go on with it.
    if (workOrder.status === IWorkOrderStatus.Done && status !== IWorkOrderStatus.Done)
      Object.assign(merged, { canFillProcedure: true, canCreateOwnTime: true });
  }
  if (form && procedureData)
    merged.form = { ...form, rows: form.rows?.map((row) => mergeRow(row, procedureData[row.id])) };
  if (timeEntries?.length) {
    const totalTime = (timeInfo?.totalTime ?? 0) + getPendingTime(pending);
    merged.timeInfo = { __typename: "WorkOrderTimeInfo", totalCost: null, ...timeInfo, totalTime };
  }
  return merged;
}

const mergeRow = (row: IWorkOrderFormRowFragment, change?: PendingRowData): IWorkOrderFormRowFragment =>
  change
    ? { ...mergeAnswers(row, change), valueAttachments: mergeFiles(row.valueAttachments ?? [], change) }
    : row;

function mergeFiles(
  attachments: readonly IAttachmentFragment[],
  { valueAttachmentsOperations: operations = [] }: PendingRowData,
): IAttachmentFragment[] {
  const { Add, Remove } = IFormRowAttachmentOperation;
  const removed = new Set(
    operations.filter(({ operation }) => operation === Remove).map((op) => op.attachmentId),
  );
  const added = operations.flatMap(
    ({ operation, attachmentId: id, attachment, upload }): IAttachmentFragment[] => {
      if (operation !== Add || !id || !attachment) return [];
      const { originalUrl, resizableUrl, fileName, mimeType, width, height } = attachment;
      // If an earlier attempt has brought it to the service, a newer copy has it, or the person has removed it from there.
      const arrivedId = upload?.id;
      if (arrivedId && removed.has(arrivedId)) return [];
      if (attachments.some((file) => file.id === id || file.id === arrivedId)) return [];
      const file = { id, originalUrl, fileName, mimeType: mimeType ?? "FILE" };
      return isImageMime(mimeType)
        ? [
            {
              ...file,
              __typename: "ImageAttachment",
              resizableUrl: resizableUrl || originalUrl,
              width,
              height,
            },
          ]
        : [{ ...file, __typename: "FileAttachment" }];
    },
  );
  return [...attachments, ...added].filter(({ id }) => !removed.has(id));
}
