import { makeSafePromise } from "#/data/errors/makeSafe";
import { getGraphQLClient } from "#/data/graphql/client";
import { updateCachedWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { watchCaching } from "#/offline/caching/watchCaching";
import { CACHED_FILES, getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { ensureFolder, writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";
import { withPendingFiles } from "#/offline/pending/pendingRecords";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";

/**
 * For a work order with unsent changes. The connection may go while somebody is at work on one that isn't assigned to
 * them: offline they couldn't go on with it, nor see afterwards what wasn't sent. What the app remembers will do.
 */
export const keepCopy = makeSafePromise(
  "Offline:keepCopy",
  async (organizationId: number, workOrderId: number) => {
    const isWanted = watchCaching(organizationId, { alsoOffline: true });
    if ((await getCachedWorkOrderDetails(organizationId, workOrderId)) !== null) return;
    const client = await getGraphQLClient();
    if (!isWanted()) return;
    const variables = { id: workOrderId };
    const workOrder = client.readQuery({ query: WorkOrderDetailsDocument, variables })?.workOrder;
    if (!workOrder) return;
    const folder = getCachedWorkOrderPath(organizationId, workOrderId);
    await withPendingFiles(async () => {
      await ensureFolder(folder);
      await writeFile(`${folder}/${CACHED_FILES.details}`, workOrder);
      if (isWanted()) store.dispatch(updateCachedWorkOrder({ organizationId, workOrderId, workOrder }));
    });
  },
);
