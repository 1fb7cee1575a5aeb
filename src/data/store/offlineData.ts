import { createAction } from "@reduxjs/toolkit";
import type {
  IChecklistOperationInput,
  IFormRowAttachmentOperation,
  IFormRowType,
  IWorkOrderStatus,
  IWorkOrderTimeInput,
} from "#/data/schema.generated";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import type { SentTime } from "#/data/store/workOrderTimeForm";
import type { UploadResult } from "#/data/upload/UploadResult";

export interface PendingTimeEntry extends Omit<IWorkOrderTimeInput, "userId" | "workOrderId"> {
  /** For an entry that was typed in. */
  sent?: SentTime;
}

export interface PendingAttachmentOperation {
  operation: IFormRowAttachmentOperation;
  /** Below 0 for a file that was added offline. */
  attachmentId?: number | null;
  /** The `originalUrl` of an added one is its path on the device. */
  attachment?: Partial<UploadResult> | null;
}

/** What was done offline to a row of a procedure. */
export interface PendingRowData {
  /** Null clears it. */
  value?: string | null;
  /** Empty removes them. */
  notes?: string;
  checklistOperations?: IChecklistOperationInput[];
  valueAttachmentsOperations?: PendingAttachmentOperation[];
  /** The added files that have arrived, by their path. Devices have stored the misspelled name. */
  valueAttachmentsAddUriSucess?: Record<string, true>;
  /** The uploads of added files that the service was asked to attach, by their path. Once attached they have an id. */
  sentFiles?: Record<string, Pick<UploadResult, "fileId" | "originalUrl" | "id">>;
  filledAt?: string;
  /** The row's kind when it was filled. */
  cachedType?: IFormRowType;
}

/** What was done offline to a work order. What is absent hasn't changed. */
export interface PendingWorkOrder {
  status?: IWorkOrderStatus;
  /** By row. */
  procedureData?: Record<string, PendingRowData>;
  /** The oldest first. */
  timeEntries?: PendingTimeEntry[];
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
