import { equal } from "@wry/equality";
import { watchSession } from "#/data/session";
import { without } from "#/data/store/insertOrDelete";
import { type PendingWorkOrder, updateBatchWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { readEach } from "#/offline/files/fileOperations";
import {
  clearPendingWorkOrder,
  clearUnnamedFiles,
  getPendingWorkOrder,
  getPendingWorkOrderIds,
  savePendingWorkOrder,
} from "#/offline/files/pendingFiles";
import { hasAnswer } from "#/offline/shared/rowAnswers";
import { withLock } from "#/platform/storage/withLock";

// The records lie in files on the device; the store holds a copy for the screens. Only one at a time reads or changes
// them, so that no change starts from an outdated record.

export const withPendingFiles = <Result>(work: () => Promise<Result>) => withLock("offline:pending", work);

const getShown = (organizationId: number) => store.getState().offlineData.pendingData[organizationId] ?? {};

/** The store's copy is never older than the file: the device may have had no room for the last change. */
const read = async (organizationId: number, workOrderId: number) =>
  getShown(organizationId)[workOrderId] ?? getPendingWorkOrder(organizationId, workOrderId);

export const readPendingWorkOrder = (organizationId: number, workOrderId: number) =>
  withPendingFiles(() => read(organizationId, workOrderId));

/** Brings the organization's records into the store, and gives them by work order. */
export function loadPendingWorkOrders(organizationId: number): Promise<Record<string, PendingWorkOrder>> {
  const isSignedIn = watchSession();
  return withPendingFiles(async () => {
    const shown = getShown(organizationId);
    const ids = new Set([
      ...(await getPendingWorkOrderIds(organizationId)),
      ...Object.keys(shown).map(Number),
    ]);
    const pending = await readEach([...ids], (id) => read(organizationId, id));
    if (!isSignedIn()) return {};
    if (!equal(pending, shown)) store.dispatch(updateBatchWorkOrder({ organizationId, pending }));
    return pending;
  });
}

/** Null where nothing is left to send. */
function tidy({ status, isReopened, attempt, timeEntries, procedureData = {} }: PendingWorkOrder) {
  const rows = Object.entries(procedureData).filter(
    ([, row]) => hasAnswer(row) || !!row.valueAttachmentsOperations?.length,
  );
  const tidied: PendingWorkOrder = {
    ...(status && { status, isReopened, attempt }),
    ...(timeEntries?.length && { timeEntries }),
    ...(rows.length > 0 && { procedureData: Object.fromEntries(rows) }),
  };
  return Object.keys(tidied).length > 0 ? tidied : null;
}

/**
 * The only way to change a record, in the store and on the device. One that is empty is removed. Resolves to whether the
 * device has stored the result. If it has no room, the store alone keeps the change, or with `onlyIfSaved` the change
 * isn't made at all.
 */
export function mergeAndSavePendingWorkOrder(
  organizationId: number,
  workOrderId: number,
  update: (record: PendingWorkOrder) => PendingWorkOrder,
  { onlyIfSaved = false } = {},
): Promise<boolean> {
  const isSignedIn = watchSession();
  return withPendingFiles(async () => {
    const before = await read(organizationId, workOrderId);
    if (!isSignedIn()) return false;
    const record = tidy(update(before ?? {}));
    if (!record) await clearPendingWorkOrder(organizationId, workOrderId);
    const isSaved = !record || (await savePendingWorkOrder(organizationId, workOrderId, record));
    if (!isSaved && onlyIfSaved) return false;
    if (isSaved) await clearUnnamedFiles(organizationId, workOrderId, before ?? {}, record ?? {});

    const others = without(getShown(organizationId), workOrderId);
    const pending = record ? { ...others, [workOrderId]: record } : others;
    if (isSignedIn()) store.dispatch(updateBatchWorkOrder({ organizationId, pending }));
    return isSaved;
  });
}
