import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { PendingTimeEntry } from "#/data/store/offlineData";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { WorkOrderLoggedTimesQueryDocument } from "#/offline/sync/WorkOrderLoggedTimesQuery.generated";

type Measured = Pick<PendingTimeEntry, "duration" | "startTime">;

type LoggedTime = Measured & Pick<PendingTimeEntry, "type"> & { id: number; createdAt: string };

/** All that the service holds of the person on the job's work order. */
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
 * What the service lacks of a stopwatch's time; null if nothing. An entry is known by its start. The stopwatch may
 * have gone on since it was sent: the rest then begins where the arrived part ends, and is known by that.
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

/** Time that was typed in has no start: it is known by its length and kind, among entries that are new. */
export const isTypedEntry = (logged: LoggedTime, { duration, type }: PendingTimeEntry): boolean =>
  !logged.startTime && logged.duration === duration && logged.type === type;
