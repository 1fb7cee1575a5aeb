import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { PendingTimeEntry, PendingWorkOrder } from "#/data/store/offlineData";
import { persistor } from "#/data/store/store";
import { type HeldRow, toHeldRow } from "#/offline/shared/heldRow";
import { takesAnswer } from "#/offline/shared/rowAnswers";
import type { SyncJob } from "#/offline/sync/SyncJob";
import {
  type IWorkOrderSyncStateQuery,
  WorkOrderSyncStateQueryDocument,
} from "#/offline/sync/WorkOrderSyncStateQuery.generated";
import { nameRows } from "#/workorders/shared/nameRows";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";
import { getUnfilledRows } from "#/workorders/shared/unfilledRows";

/** What the service has of a work order, as far as offline changes touch it. */
export interface ServiceState {
  /** Its message's id. */
  latestStatusChange: number;
  /** Whether the person has changed the status since their last attempt, by it or online: then whatever it is now stands. */
  hasChangedStatus: boolean;
  workOrder: NonNullable<IWorkOrderSyncStateQuery["workOrder"]>;
  takesAnswers: boolean;
  takesStatus: boolean;
  rows: Map<number, HeldRow>;
  /** Those that a colleague was the last to answer. */
  colleaguesRows: Set<number>;
  unfilledRows: readonly { id: number; label: string }[];
  /** What it lacks of the record's time. */
  unlogged: readonly PendingTimeEntry[];
}

/** Null where somebody has deleted the work order, or the person can't see it any more. */
export async function fetchServiceState(
  job: SyncJob,
  { attempt, timeEntries: times = [], procedureData = {} }: PendingWorkOrder,
): Promise<ServiceState | null> {
  const id = job.ids.workOrderId;
  const { workOrder } = await job.query(WorkOrderSyncStateQueryDocument, {
    id,
    pagination: { limit: PAGE_SIZE },
  });
  if (!workOrder || workOrder.archivedAt) return null;
  const { canFillProcedure, canChangeStatus, form, comments } = workOrder;
  const rows = (form?.rows ?? []).filter((row) => takesAnswer(row, procedureData[row.id]));
  const changes = comments?.thread?.data.flatMap((message) => ("id" in message ? message : [])) ?? [];
  const userId = persistor.getPersonId();
  return {
    latestStatusChange: Math.max(0, ...changes.map((change) => change.id)),
    hasChangedStatus: changes.some(
      (change) => !!attempt && change.id > attempt.held && change.author?.id === userId,
    ),
    workOrder,
    takesAnswers: canFillProcedure,
    takesStatus: canChangeStatus,
    rows: new Map(rows.map((row) => [row.id, toHeldRow(row)])),
    colleaguesRows: new Set(rows.flatMap(({ id, filler }) => (filler && filler.id !== userId ? id : []))),
    unfilledRows: getUnfilledRows(nameRows(form?.rows)),
    unlogged: times.length > 0 ? await getUnlogged(job, id, times) : [],
  };
}
