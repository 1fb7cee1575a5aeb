import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { PendingTimeEntry, PendingWorkOrder } from "#/data/store/offlineData";
import type { StatusAnswer } from "#/offline/shared/addStatusToCopy";
import { type HeldRow, toHeldRow } from "#/offline/shared/heldRow";
import { takesAnswer } from "#/offline/shared/rowAnswers";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderSyncStateQueryDocument } from "#/offline/sync/WorkOrderSyncStateQuery.generated";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";

/** What the service has of a work order, as far as offline changes touch it. */
export interface ServiceState {
  /** Another one after each change, even if it comes back to the same status. */
  statusVersion: string;
  workOrder: StatusAnswer;
  takesAnswers: boolean;
  rows: Map<number, HeldRow>;
  /** What it lacks of the record's time. */
  unlogged: readonly PendingTimeEntry[];
}

/** Null where somebody has deleted the work order, or the person can't see it any more. */
export async function fetchServiceState(
  job: SyncJob,
  { timeEntries: times = [], procedureData = {} }: PendingWorkOrder,
): Promise<ServiceState | null> {
  const id = job.ids.workOrderId;
  const { workOrder } = await job.query(WorkOrderSyncStateQueryDocument, {
    id,
    pagination: { limit: PAGE_SIZE },
  });
  if (!workOrder || workOrder.archivedAt) return null;
  const { status, canFillProcedure, form, comments } = workOrder;
  const rows = form?.rows.filter((row) => takesAnswer(row, procedureData[row.id]));
  const changes = comments?.thread?.data.flatMap((message) => ("id" in message ? message.id : [])) ?? [];
  return {
    statusVersion: `${status} ${Math.max(0, ...changes)}`,
    workOrder,
    takesAnswers: canFillProcedure,
    rows: new Map(rows?.map((row) => [row.id, toHeldRow(row)])),
    unlogged: times.length > 0 ? await getUnlogged(job, id, times) : [],
  };
}
