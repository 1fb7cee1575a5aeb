import { createAction } from "@reduxjs/toolkit";
import type {
  IChecklistOperationInput,
  IFormRowAttachmentOperation,
  IFormRowType,
  IWorkOrderStatus,
  IWorkOrderTimeInput,
} from "#/data/schema.generated";
import type { Attempt } from "#/data/store/attempt";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import type { TimeAttempt } from "#/data/store/workOrderTimeForm";
import type { UploadResult } from "#/data/upload/UploadResult";

export interface PendingTimeEntry extends Omit<IWorkOrderTimeInput, "userId" | "workOrderId"> {
  attempt?: TimeAttempt;
}

/** What is answered in a procedure's row. */
export interface Answers {
  /** Null clears it. */
  value?: string | null;
  /** Empty removes them. */
  notes?: string;
  checklistOperations?: IChecklistOperationInput[];
}

export interface PendingAttachmentOperation {
  operation: IFormRowAttachmentOperation;
  /** Below 0 for a file that was added offline. */
  attachmentId?: number | null;
  /** The `originalUrl` of one that was added offline is its path on the device. */
  attachment?: Partial<UploadResult> | null;
  /** As the service was asked to attach it. Once attached it has an id. */
  upload?: UploadResult;
  /** Its field didn't take it: it goes to the comments, even if the field would take it by now. */
  isComment?: boolean;
  /** Why the service doesn't take the file: it waits for the person. */
  refusal?: string;
}

/** What was done offline to a row of a procedure. */
export interface PendingRowData extends Answers {
  /** With the row's version. */
  attempt?: Attempt<Answers, string>;
  valueAttachmentsOperations?: PendingAttachmentOperation[];
  /** The added files that have arrived, by their path. Devices have stored the misspelled name. */
  valueAttachmentsAddUriSucess?: Record<string, true>;
  filledAt?: string;
  /** The row's kind and name when it was filled. */
  cachedType?: IFormRowType;
  /** Whose reading it is. */
  meterId?: number;
  label?: string;
  /** Why it waits for the person. */
  refusal?: string;
}

/** What was done offline to a work order. What is absent hasn't changed. */
export interface PendingWorkOrder {
  status?: IWorkOrderStatus;
  /** The person saw the work finished. Otherwise their status doesn't reopen what was finished meanwhile. */
  isReopened?: boolean;
  /** With the id of the latest status change until then. */
  attempt?: Attempt<IWorkOrderStatus, number>;
  /** By row. */
  procedureData?: Record<string, PendingRowData>;
  /** The oldest first. */
  timeEntries?: readonly PendingTimeEntry[];
}

/** By their id. What a cached one holds is the offline area's business. */
type WorkOrders<WorkOrder = object> = Record<string, WorkOrder>;

/** By organization. Never stored here: files on the device hold it. */
export interface OfflineData {
  cachedData: Record<string, WorkOrders>;
  /** What was changed offline and waits to be sent. */
  pendingData: Record<string, WorkOrders<PendingWorkOrder>>;
}

interface Update {
  organizationId: number;
  workOrderId: number;
  /** The fields that change; null removes the entry. */
  workOrder: object | null;
}

interface BatchUpdate {
  organizationId: number;
  cached?: WorkOrders;
  pending?: WorkOrders<PendingWorkOrder>;
}

export const updateCachedWorkOrder = createAction<Update>("Offline/UpdateCachedWorkOrder");
export const updateBatchWorkOrder = createAction<BatchUpdate>("Offline/UpdateBatchWorkOrder");

export const offlineData = makeReducer<OfflineData>(
  { cachedData: {}, pendingData: {} },
  on(changeOfflineModeState, (state, isOffline) => (isOffline ? { ...state, cachedData: {} } : state)),
  on(updateCachedWorkOrder, (state, { organizationId, workOrderId, workOrder }) => {
    const cached = insertOrDelete(state.cachedData[organizationId] ?? {}, workOrderId, workOrder);
    return { ...state, cachedData: { ...state.cachedData, [organizationId]: cached } };
  }),
  on(updateBatchWorkOrder, ({ cachedData, pendingData }, { organizationId, cached, pending }) => ({
    cachedData: cached ? { ...cachedData, [organizationId]: cached } : cachedData,
    pendingData: pending ? { ...pendingData, [organizationId]: pending } : pendingData,
  })),
);
