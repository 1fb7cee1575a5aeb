import type { PendingWorkOrder } from "#/data/store/offlineData";
import {
  clearPath,
  ensureFolder,
  listIds,
  readAndParseFile,
  writeFile,
} from "#/offline/files/fileOperations";
import { getPendingPath, getPendingWorkOrderPath } from "#/offline/files/paths";

export const PENDING_FILE = "work_order.json";

const getRecordPath = (organizationId: number, workOrderId: number) =>
  `${getPendingWorkOrderPath(organizationId, workOrderId)}/${PENDING_FILE}`;

/** Whether the record is on the device now. */
export async function savePendingWorkOrder(
  organizationId: number,
  workOrderId: number,
  record: PendingWorkOrder,
): Promise<boolean> {
  await ensureFolder(getPendingWorkOrderPath(organizationId, workOrderId));
  return !!(await writeFile(getRecordPath(organizationId, workOrderId), record));
}

export const getPendingWorkOrder = (organizationId: number, workOrderId: number) =>
  readAndParseFile<PendingWorkOrder>(getRecordPath(organizationId, workOrderId));

export const getPendingWorkOrderIds = (organizationId: number) => listIds(getPendingPath(organizationId));

/** The record, and the files that were picked for it. */
export const clearPendingWorkOrder = (organizationId: number, workOrderId: number) =>
  clearPath(getPendingWorkOrderPath(organizationId, workOrderId));
