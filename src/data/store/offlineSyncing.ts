/*
 * Tracks how far the sending of offline work has come, separately for each organization. Work
 * orders and their uploads report their steps through actions, and the reducer keeps them in two
 * records that share the same organization and work order ids. A work order that succeeds leaves
 * both records and survives only as one more in the success count. That count starts again from 0
 * with each new synchronization, or on request.
 */
import { createAction } from "@reduxjs/toolkit";
import { insertOrDelete, without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";

/** "SUCCESS" is never kept. "HAS_CONFLICT": all has arrived except for what the service refuses, and "Done" above it. */
type OfflineSyncStep = "UPLOADING_ATTACHMENTS" | "SYNCING" | "SUCCESS" | "ERRORED" | "HAS_CONFLICT";

export interface SyncState {
  step: OfflineSyncStep;
  error?: string | null;
}

export interface UploadState {
  status: "UPLOADING" | "ERRORED";
  /** In percent. */
  progress?: number;
}

interface SyncingMeta {
  isSyncing: boolean;
  /** How many work orders have arrived. */
  successCount: number;
}

/** By organization, then by work order. */
export interface OfflineSyncing {
  syncData: Record<string, Record<string, SyncState>>;
  /** By upload within the work order. */
  attachmentData: Record<string, Record<string, Record<string, UploadState>>>;
  syncingMeta: Record<string, SyncingMeta>;
}

interface Organization {
  organizationId: number;
}

interface WorkOrder extends Organization {
  workOrderId: number;
}

export const updateSyncingWorkOrder = createAction<WorkOrder & { workOrder: SyncState | null }>(
  "Offline/UpdateSyncingWorkOrder",
);
export const updateSyncingAttachment = createAction<
  WorkOrder & { attachmentId: string; attachment: UploadState | null }
>("Offline/UpdateSyncingAttachment");
/**
 * Starting sets the success count to 0. Ending leaves it, so the total can still be read until it
 * is reset or the next start.
 */
export const updateIsSyncing = createAction<Organization & { isSyncing: boolean }>("Offline/UpdateIsSyncing");
export const resetSynchronizedCount = createAction<Organization>("Offline/ResetSynchronizedCount");

const initialState: OfflineSyncing = { syncData: {}, syncingMeta: {}, attachmentData: {} };

/** A restart ends every synchronization; what it left undone is still to be told. */
export const keepSyncDataOnly = ({ syncData }: OfflineSyncing): OfflineSyncing => ({
  ...initialState,
  syncData,
});

/**
 * Supplies a count of 0 and a stopped state for an organization that has no entry yet, so an
 * action may arrive before any start. Other organizations keep theirs.
 */
function changeMeta(state: OfflineSyncing, id: number, change: (meta: SyncingMeta) => SyncingMeta) {
  const meta = state.syncingMeta[id] ?? { isSyncing: false, successCount: 0 };
  return { ...state, syncingMeta: { ...state.syncingMeta, [id]: change(meta) } };
}

export const offlineSyncing = makeReducer<OfflineSyncing>(
  initialState,
  on(updateSyncingWorkOrder, (state, { organizationId: id, workOrderId, workOrder }) => {
    const syncData = state.syncData[id] ?? {};
    // Null takes this branch too, since undefined isn't "SUCCESS": the entry is removed without
    // being counted, and its uploads stay.
    if (workOrder?.step !== "SUCCESS") {
      const changed = insertOrDelete(syncData, workOrderId, workOrder);
      return { ...state, syncData: { ...state.syncData, [id]: changed } };
    }
    const attachmentData = without(state.attachmentData[id] ?? {}, workOrderId);
    // This spread must come first: it carries the whole state, with the old records that the two
    // fields below replace.
    return {
      ...changeMeta(state, id, (meta) => ({ ...meta, successCount: meta.successCount + 1 })),
      syncData: { ...state.syncData, [id]: without(syncData, workOrderId) },
      attachmentData: { ...state.attachmentData, [id]: attachmentData },
    };
  }),
  on(updateSyncingAttachment, (state, { organizationId: id, workOrderId, attachmentId, attachment }) => {
    const workOrders = state.attachmentData[id] ?? {};
    const uploads = insertOrDelete(workOrders[workOrderId] ?? {}, attachmentId, attachment);
    // When the last upload is removed, the work order's entry goes as well, so no empty record is
    // left behind.
    const hasUploads = Object.keys(uploads).length > 0;
    const changed = hasUploads ? { ...workOrders, [workOrderId]: uploads } : without(workOrders, workOrderId);
    return { ...state, attachmentData: { ...state.attachmentData, [id]: changed } };
  }),
  on(updateIsSyncing, (state, { organizationId, isSyncing }) =>
    changeMeta(state, organizationId, ({ successCount }) => ({
      isSyncing,
      successCount: isSyncing ? 0 : successCount,
    })),
  ),
  on(resetSynchronizedCount, (state, { organizationId }) =>
    changeMeta(state, organizationId, (meta) => ({ ...meta, successCount: 0 })),
  ),
);
