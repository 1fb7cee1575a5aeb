import { equal } from "@wry/equality";
import { watchSession } from "#/data/session";
import { without } from "#/data/store/insertOrDelete";
import { type PendingWorkOrder, updateBatchWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { readEach } from "#/offline/files/fileOperations";
import {
  clearPendingWorkOrder,
  getPendingWorkOrder,
  getPendingWorkOrderIds,
  savePendingWorkOrder,
} from "#/offline/files/pendingFiles";
import { withLock } from "#/platform/storage/withLock";

// The files hold the records; the store shows them. Whoever reads or changes them waits in line, so that no
// change starts from a record that is out of date or wasn't loaded yet.

export const withPendingFiles = <Result>(work: () => Promise<Result>) => withLock("offline:pending", work);

/** Records of the store that the device had no room for. */
const unsaved = new WeakSet<PendingWorkOrder>();

const getShown = (organizationId: number) => store.getState().offlineData.pendingData[organizationId] ?? {};

async function read(organizationId: number, workOrderId: number): Promise<PendingWorkOrder | undefined> {
  const shown = getShown(organizationId)[workOrderId];
  if (shown && unsaved.has(shown)) return shown;
  const stored = await getPendingWorkOrder(organizationId, workOrderId);
  return stored === undefined ? shown : (stored ?? undefined);
}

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

/**
 * The one way to change a record, in the store and on the device. Null from `update` removes it with its files.
 * Resolves to whether both hold the result. Where the device has no room for it, the store alone does, unless it is
 * `onlyIfSaved`: then nothing shows it, not even for a moment, and whoever asked holds on to it.
 */
export function mergeAndSavePendingWorkOrder(
  organizationId: number,
  workOrderId: number,
  update: (record: PendingWorkOrder) => PendingWorkOrder | null,
  { onlyIfSaved = false } = {},
): Promise<boolean> {
  const isSignedIn = watchSession();
  return withPendingFiles(async () => {
    const before = await read(organizationId, workOrderId);
    if (!isSignedIn()) return false;
    const record = update(before ?? {});
    if (!record) await clearPendingWorkOrder(organizationId, workOrderId);
    const isSaved = !record || (await savePendingWorkOrder(organizationId, workOrderId, record));
    if (!isSaved && onlyIfSaved) return false;

    if (record && !isSaved) unsaved.add(record);
    const others = without(getShown(organizationId), workOrderId);
    const pending = record ? { ...others, [workOrderId]: record } : others;
    if (isSignedIn()) store.dispatch(updateBatchWorkOrder({ organizationId, pending }));
    return isSaved;
  });
}
