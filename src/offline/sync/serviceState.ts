import { PAGE_SIZE } from "#/data/graphql/pagination";
import { type HeldRow, toHeldRow } from "#/offline/shared/heldRow";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderSyncStateQueryDocument } from "#/offline/sync/WorkOrderSyncStateQuery.generated";

/** What the service has of a work order, as far as offline changes touch it. */
export interface ServiceState {
  /** Another one after each change, even if it comes back to the same status. */
  statusVersion: string;
  takesAnswers: boolean;
  rows: ReadonlyMap<number, HeldRow>;
}

/** Null where somebody has deleted the work order, or the person can't see it any more. */
export async function fetchServiceState(job: SyncJob): Promise<ServiceState | null> {
  const { workOrder } = await job.query(WorkOrderSyncStateQueryDocument, {
    id: job.ids.workOrderId,
    pagination: { limit: PAGE_SIZE },
  });
  if (!workOrder || workOrder.archivedAt) return null;
  const { status, canFillProcedure, form, comments } = workOrder;
  const changes = comments?.thread?.data.flatMap((message) => ("id" in message ? message.id : [])) ?? [];
  return {
    statusVersion: `${status} ${Math.max(0, ...changes)}`,
    takesAnswers: canFillProcedure,
    rows: new Map(form?.rows.map((row) => [row.id, toHeldRow(row)])),
  };
}
