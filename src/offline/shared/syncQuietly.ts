import { syncPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";

/** Sends what is recorded of a work order that the person may be at work on: only the outcome is shown, and no failure. */
export const syncQuietly = (organizationId: number, workOrderId: number): Promise<boolean> =>
  syncPendingWorkOrder(organizationId, workOrderId, { isQuiet: true });
