import { refetchShown } from "#/data/graphql/refetchShown";
import { countAsChange } from "#/data/graphql/runSingleMutation";
import { watchOrganization, watchSession } from "#/data/session";
import { updateIsSyncing } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { listIds } from "#/offline/files/fileOperations";
import { getBasePath } from "#/offline/files/paths";
import { loadPendingWorkOrders } from "#/offline/pending/pendingRecords";
import { syncPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";

/** Runs that overlap are shown as one. */
const runs = new Set<{ organizationId: number; isSignedIn: () => boolean }>();

const isRunning = (organizationId: number) =>
  [...runs].some((run) => run.organizationId === organizationId && run.isSignedIn());

/** Sends the changes of all of the organization's work orders. Comments wait in the outbox. Never fails. */
export async function syncPendingWorkOrders(
  organizationId: number,
  isQuiet: (workOrderId: number) => boolean = () => false,
): Promise<void> {
  const run = { organizationId, isSignedIn: watchSession() };
  const isSameOrganization = watchOrganization(organizationId);
  const ids = Object.keys(await loadPendingWorkOrders(organizationId)).map(Number);
  if (ids.length === 0 || !run.isSignedIn()) return;

  if (!isRunning(organizationId)) store.dispatch(updateIsSyncing({ organizationId, isSyncing: true }));
  runs.add(run);
  const outcomes = await countAsChange(
    Promise.all(ids.map((id) => syncPendingWorkOrder(organizationId, id, { isQuiet: isQuiet(id) }))),
  );
  runs.delete(run);
  if (run.isSignedIn() && !isRunning(organizationId))
    store.dispatch(updateIsSyncing({ organizationId, isSyncing: false }));
  // What is open may have been fetched before the changes arrived, and have missed the events.
  if (outcomes.includes(true) && isSameOrganization()) void refetchShown();
}

/**
 * The same for all organizations: a notification may lead the person away from where they have worked before they go
 * online, and they may not come back for days.
 */
export async function syncAllOrganizations(
  isQuiet: (organizationId: number, workOrderId: number) => boolean = () => false,
): Promise<void> {
  // The store also holds records that the device had no room for.
  const shown = Object.keys(store.getState().offlineData.pendingData).map(Number);
  const ids = new Set([...shown, ...(await listIds(getBasePath()))]);
  await Promise.all(
    [...ids].map((id) => syncPendingWorkOrders(id, (workOrderId) => isQuiet(id, workOrderId))),
  );
}
