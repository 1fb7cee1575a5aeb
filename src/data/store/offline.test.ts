/*
 * Checks two reducers by folding a list of actions over them. Each fold starts from undefined, so
 * the reducer supplies its own initial state, and the result is compared as a whole.
 */
import { expect, test } from "vitest";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { offlineData, updateBatchWorkOrder, updateCachedWorkOrder } from "#/data/store/offlineData";
import { changeOfflineModeState } from "#/data/store/offlineSettings";
import {
  offlineSyncing,
  updateIsSyncing,
  updateSyncingAttachment,
  updateSyncingWorkOrder,
} from "#/data/store/offlineSyncing";

const ids = { organizationId: 1, workOrderId: 7 };

test("going offline empties what was cached and keeps what waits to be sent", () => {
  const state = [
    updateBatchWorkOrder({
      organizationId: 1,
      cached: { 7: { title: "Pump" } },
      pending: { 7: { status: IWorkOrderStatus.Done } },
    }),
    updateCachedWorkOrder({ ...ids, workOrder: { priority: "HIGH" } }),
  ].reduce(offlineData, undefined);
  // The update named only the priority, so the title from the batch has to survive beside it.
  expect(state?.cachedData).toEqual({ 1: { 7: { title: "Pump", priority: "HIGH" } } });
  // The cache is emptied for all organizations, while the pending status stays under organization
  // 1 and work order 7.
  expect(offlineData(state, changeOfflineModeState(true))).toEqual({
    cachedData: {},
    pendingData: { 1: { 7: { status: "DONE" } } },
  });
});

test("a work order that has arrived is counted and forgotten, with its uploads", () => {
  const state = [
    updateIsSyncing({ organizationId: 1, isSyncing: true }),
    updateSyncingWorkOrder({ ...ids, workOrder: { step: "UPLOADING_ATTACHMENTS" } }),
    updateSyncingAttachment({ ...ids, attachmentId: "a", attachment: { status: "UPLOADING", progress: 40 } }),
    updateSyncingWorkOrder({ ...ids, workOrder: { step: "SUCCESS" } }),
  ].reduce(offlineSyncing, undefined);
  // The organization's key remains with an empty record. The count is 1: the start set it to 0 and
  // the one SUCCESS added 1.
  expect(state).toEqual({
    syncData: { 1: {} },
    attachmentData: { 1: {} },
    syncingMeta: { 1: { isSyncing: true, successCount: 1 } },
  });
});
