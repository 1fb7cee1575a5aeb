import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderSyncStateQueryDocument } from "#/offline/sync/WorkOrderSyncStateQuery.generated";

/** What the service has of a work order, as far as offline changes touch it. */
export interface ServiceState {
  /** Another one after each change, even if it comes back to the same status. */
  statusVersion: string;
  takesAnswers: boolean;
  rows: ReadonlyMap<number, StoredRow>;
}

export interface StoredRow {
  value: string | null;
  notes: string | null;
  files: readonly IAttachmentFragment[];
}

/** Null where the person can't see the work order any more. */
export async function fetchServiceState(job: SyncJob): Promise<ServiceState | null> {
  const { workOrder } = await job.query(WorkOrderSyncStateQueryDocument, {
    id: job.ids.workOrderId,
    pagination: { limit: PAGE_SIZE },
  });
  if (!workOrder) return null;
  const { status, canFillProcedure, form, comments } = workOrder;
  const changes = comments?.thread?.data.flatMap((message) => ("id" in message ? message.id : [])) ?? [];
  return {
    statusVersion: `${status} ${Math.max(0, ...changes)}`,
    takesAnswers: canFillProcedure,
    rows: new Map(
      form?.rows.map(({ id, value, notes, valueAttachments }) => [
        id,
        { value: value ?? null, notes: notes?.text ?? null, files: valueAttachments },
      ]),
    ),
  };
}
