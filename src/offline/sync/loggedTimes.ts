import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { PendingTimeEntry } from "#/data/store/offlineData";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderLoggedTimesQueryDocument } from "#/offline/sync/WorkOrderLoggedTimesQuery.generated";

type Measured = Pick<PendingTimeEntry, "duration" | "startTime">;

export type LoggedTime = Measured & Pick<PendingTimeEntry, "type"> & { id: number; createdAt: string };

/** All time entries that the service has of the person on the job's work order. */
export async function fetchLoggedTimes(
  job: SyncJob,
  userId?: number,
  cursor?: string,
): Promise<LoggedTime[]> {
  const { workOrder } = await job.query(WorkOrderLoggedTimesQueryDocument, {
    id: job.ids.workOrderId,
    filters: { userId },
    pagination: { limit: PAGE_SIZE, cursor },
  });
  const page = workOrder?.timeInfo?.trackedTimes;
  const rest = page?.hasMore && page.cursor ? await fetchLoggedTimes(job, userId, page.cursor) : [];
  return [...(page?.data ?? []), ...rest];
}

/**
 * The part of a stopwatch's time that isn't logged yet; null if all of it is. Entries are matched by their start. If
 * the stopwatch has run on since it was sent, the rest becomes an entry that starts where the logged part ends.
 */
export function withoutArrived<Entry extends Measured>(
  entry: Entry,
  logged: readonly Measured[],
): Entry | null {
  const start = Date.parse(entry.startTime ?? "");
  const arrived = logged.find(({ startTime }) => Date.parse(startTime ?? "") === start);
  if (!arrived) return entry;
  if (arrived.duration >= entry.duration) return null;
  const startTime = new Date(start + 1000 * arrived.duration).toISOString();
  const others = logged.filter((time) => time !== arrived);
  return withoutArrived({ ...entry, startTime, duration: entry.duration - arrived.duration }, others);
}

/** Typed-in time has no start: it is matched by duration and type. To be asked only of entries that are new. */
export const isTypedEntry = (logged: LoggedTime, { duration, type }: PendingTimeEntry): boolean =>
  !logged.startTime && logged.duration === duration && logged.type === type;
