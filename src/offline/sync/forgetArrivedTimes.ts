import { PAGE_SIZE } from "#/data/graphql/pagination";
import { getAuthUser } from "#/data/storage/sessionValues";
import type { PendingTimeEntry } from "#/data/store/offlineData";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderLoggedTimesQueryDocument } from "#/offline/sync/WorkOrderLoggedTimesQuery.generated";
import { withDeadline } from "#/offline/withDeadline";

/** How far the device's clock may be ahead of the service's, in milliseconds. */
const CLOCK_TOLERANCE = 5 * 60_000;

type LoggedTime = Pick<PendingTimeEntry, "duration" | "startTime" | "type"> & { createdAt: string };

/**
 * After a request that got no answer: takes out of the record the time entries that arrived all the same. Everything
 * else can be sent twice without harm; the service knows comments by their ids.
 */
export async function forgetArrivedTimes(job: SyncJob, unansweredSince: string): Promise<void> {
  const logged = await fetchOwnTimes(job);
  const earliest = Date.parse(unansweredSince) - CLOCK_TOLERANCE;
  const isSame = (entry: PendingTimeEntry, time: LoggedTime) =>
    entry.duration === time.duration &&
    entry.type === time.type &&
    (entry.startTime
      ? Date.parse(entry.startTime) === Date.parse(time.startTime ?? "")
      : !time.startTime && Date.parse(time.createdAt) >= earliest);

  await job.updateRecord(({ unansweredSince: _settled, timeEntries = [], ...record }) => ({
    ...record,
    timeEntries: timeEntries.filter((entry) => {
      // Each of the service's stands for one entry only.
      const index = logged.findIndex((time) => isSame(entry, time));
      if (index >= 0) logged.splice(index, 1);
      return index < 0;
    }),
  }));
}

async function fetchOwnTimes(job: SyncJob, cursor?: string): Promise<LoggedTime[]> {
  const filters = { userId: (await getAuthUser())?.user?.id };
  const client = await job.getClient();
  const { data } = await withDeadline(
    client.query({
      query: WorkOrderLoggedTimesQueryDocument,
      variables: { id: job.ids.workOrderId, filters, pagination: { limit: PAGE_SIZE, cursor } },
      fetchPolicy: "no-cache",
      errorPolicy: "none",
    }),
  );
  const page = data.workOrder?.timeInfo?.trackedTimes;
  const rest = page?.hasMore && page.cursor ? await fetchOwnTimes(job, page.cursor) : [];
  return [...(page?.data ?? []), ...rest];
}
