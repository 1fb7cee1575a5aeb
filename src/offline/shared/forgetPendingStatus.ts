import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";

/** For a status from offline in whose place the person has set another one online. One that was never sent is newer. */
export const forgetPendingStatus = (organizationId: number, workOrderId: number): Promise<boolean> =>
  mergeAndSavePendingWorkOrder(organizationId, workOrderId, (record) =>
    record.attempt ? { ...record, status: undefined } : record,
  );
