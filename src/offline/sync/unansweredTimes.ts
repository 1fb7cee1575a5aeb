import { getAuthUser } from "#/data/storage/sessionValues";
import type { PendingTimeEntry, PendingWorkOrder } from "#/data/store/offlineData";
import { fetchLoggedTimes, isTypedEntry, type LoggedTime, withoutArrived } from "#/offline/sync/loggedTimes";
import type { SyncJob } from "#/offline/sync/SyncJob";

// Time is the one thing in a work order's request that does harm when it arrives twice: the service knows comments
// by their ids, and a status or a value only replaces itself.

/** How far the device's clock may be ahead of the service's, in milliseconds. */
const CLOCK_TOLERANCE = 5 * 60_000;

const fetchOwnTimes = async (job: SyncJob) => fetchLoggedTimes(job, (await getAuthUser())?.user?.id);

/** Takes back what `noteUnansweredTimes` has noted. */
export const withoutUnansweredNote = ({
  unansweredSince: _since,
  earlierTimeIds: _ids,
  ...record
}: PendingWorkOrder) => record;

export const hasUnansweredTimes = ({ unansweredSince, timeEntries = [] }: PendingWorkOrder): boolean =>
  !!unansweredSince || timeEntries.some(({ mayHaveArrived, sentAfterIds }) => mayHaveArrived || sentAfterIds);

/** Before the request leaves: the app may be ended while it is on its way. */
export async function noteUnansweredTimes(job: SyncJob, entries: readonly PendingTimeEntry[]): Promise<void> {
  // Time that was typed in has no start to be known by, and may be just as long as an earlier entry.
  const earlier = entries.every(({ startTime }) => startTime) ? undefined : await fetchOwnTimes(job);
  await job.updateRecord((record) => ({
    ...record,
    unansweredSince: new Date().toISOString(),
    earlierTimeIds: earlier?.map(({ id }) => id) ?? null,
  }));
}

/** Whether typed-in time may have come with the request that got no answer. */
function isNew(
  { id, createdAt }: LoggedTime,
  { unansweredSince, earlierTimeIds }: PendingWorkOrder,
): boolean {
  if (!unansweredSince || earlierTimeIds === null) return false;
  if (earlierTimeIds) return !earlierTimeIds.includes(id);
  // Earlier versions stored only `unansweredSince`.
  return Date.parse(createdAt) >= Date.parse(unansweredSince) - CLOCK_TOLERANCE;
}

/** After a request that got no answer: takes out of the record the time that arrived all the same. */
export async function forgetArrivedTimes(job: SyncJob): Promise<void> {
  const logged = await fetchOwnTimes(job);
  await job.updateRecord((record) => {
    const { timeEntries = [] } = record;
    // Each logged entry accounts for only one of the record's.
    const claimed = new Set<number>();
    function getRest({ mayHaveArrived: _checked, sentAfterIds, ...entry }: PendingTimeEntry) {
      if (entry.startTime) return withoutArrived(entry, logged);
      const arrived = logged.find(
        (time) =>
          !claimed.has(time.id) &&
          isTypedEntry(time, entry) &&
          (sentAfterIds ? !sentAfterIds.includes(time.id) : isNew(time, record)),
      );
      if (arrived) claimed.add(arrived.id);
      return arrived ? null : entry;
    }
    return {
      ...withoutUnansweredNote(record),
      timeEntries: timeEntries.flatMap((entry) => getRest(entry) ?? []),
    };
  });
}
