import type { PendingWorkOrder } from "#/data/store/offlineData";
import {
  clearPath,
  ensureFolder,
  listIds,
  readDirectory,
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

export const clearPendingWorkOrder = (organizationId: number, workOrderId: number) =>
  clearPath(getRecordPath(organizationId, workOrderId));

/** The picked files that the record names. */
const getFiles = ({ procedureData = {} }: PendingWorkOrder): string[] =>
  Object.values(procedureData).flatMap(({ valueAttachmentsOperations = [] }) =>
    valueAttachmentsOperations.flatMap(({ attachment }) => attachment?.originalUrl ?? []),
  );

/**
 * Deletes the files that the record no longer names. All others stay in the folder: one may have been picked a moment
 * ago, and be named next.
 */
export async function clearUnnamedFiles(
  organizationId: number,
  workOrderId: number,
  before: PendingWorkOrder,
  record: PendingWorkOrder,
): Promise<void> {
  const named = getFiles(record);
  const folder = getPendingWorkOrderPath(organizationId, workOrderId);
  const unnamed = getFiles(before).filter((path) => path.startsWith(`${folder}/`) && !named.includes(path));
  await Promise.all(unnamed.map(clearPath));
  if ((await readDirectory(folder))?.length === 0) await clearPath(folder);
}
