import { createAction } from "@reduxjs/toolkit";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import { changeOfflineModeState } from "#/data/store/offlineSettings";

/** Work orders by their id; what one holds is the offline area's business. */
type WorkOrders = Record<string, object>;

/** By organization. Never stored here: files on the device hold it. */
export interface OfflineData {
  cachedData: Record<string, WorkOrders>;
  /** What was changed offline and waits to be sent. */
  pendingData: Record<string, WorkOrders>;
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
  pending?: WorkOrders;
}

export const updateCachedWorkOrder = createAction<Update>("Offline/UpdateCachedWorkOrder");
export const updatePendingWorkOrder = createAction<Update>("Offline/UpdatePendingWorkOrder");
export const updateBatchWorkOrder = createAction<BatchUpdate>("Offline/UpdateBatchWorkOrder");

const update = (data: OfflineData["cachedData"], { organizationId, workOrderId, workOrder }: Update) => ({
  ...data,
  [organizationId]: insertOrDelete(data[organizationId] ?? {}, workOrderId, workOrder),
});

export const offlineData = makeReducer<OfflineData>(
  { cachedData: {}, pendingData: {} },
  on(changeOfflineModeState, (state, isOffline) => (isOffline ? { ...state, cachedData: {} } : state)),
  on(updateCachedWorkOrder, (state, payload) => ({
    ...state,
    cachedData: update(state.cachedData, payload),
  })),
  on(updatePendingWorkOrder, (state, payload) => ({
    ...state,
    pendingData: update(state.pendingData, payload),
  })),
  on(updateBatchWorkOrder, ({ cachedData, pendingData }, { organizationId, cached, pending }) => ({
    cachedData: cached ? { ...cachedData, [organizationId]: cached } : cachedData,
    pendingData: pending ? { ...pendingData, [organizationId]: pending } : pendingData,
  })),
);
