import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { fetchLoggedTimes, withoutArrived } from "#/offline/sync/loggedTimes";
import { SyncJob } from "#/offline/sync/SyncJob";

/** What the service lacks of a stopwatch's entry that was sent without an answer coming back; null if nothing. */
export async function fetchUnloggedTime(
  entry: IWorkOrderTimeInput,
  userId?: number,
): Promise<IWorkOrderTimeInput | null> {
  const job = new SyncJob({
    organizationId: getCurrentOrganizationId() ?? 0,
    workOrderId: entry.workOrderId,
  });
  return withoutArrived(entry, await fetchLoggedTimes(job, entry.userId ?? userId));
}
