import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { getAuthUser } from "#/data/storage/sessionValues";
import type { TimeAttempt } from "#/data/store/workOrderTimeForm";
import { EditWorkOrderTimeDocument } from "#/workorders/shared/time/EditWorkOrderTime.generated";
import {
  type IWorkOrderLoggedTimesQuery,
  WorkOrderLoggedTimesQueryDocument,
} from "#/workorders/shared/time/WorkOrderLoggedTimesQuery.generated";

type Measured = Pick<IWorkOrderTimeInput, "duration" | "startTime">;

type LoggedTime = NonNullable<
  NonNullable<IWorkOrderLoggedTimesQuery["workOrder"]>["timeInfo"]
>["trackedTimes"]["data"][number];

interface TimeEntry extends Omit<IWorkOrderTimeInput, "workOrderId"> {
  attempt?: TimeAttempt;
}

/**
 * What the service lacks of these time entries, though they may have been sent before. What has arrived belongs to whoever
 * corrects it there: only what the person has changed since they sent it is corrected, unless `isCorrection` says that they
 * mean another. Store the result before you send it: it notes what the next attempt must know.
 */
export async function getUnlogged<Entry extends TimeEntry>(
  errand: Errand,
  workOrderId: number,
  entries: readonly Entry[],
  isCorrection: (logged: LoggedTime) => Promise<boolean> = async () => true,
): Promise<Entry[]> {
  const myId = (await getAuthUser())?.user?.id;
  const logged = await fetchLoggedTimes(errand, workOrderId);
  const held = logged.map(({ id }) => id);
  const unlogged: Entry[] = [];
  function add(entry: Entry): void {
    const { duration, startTime, type, userId = myId, description, hourlyRate } = entry;
    const sent = { duration, startTime, type, userId, description, hourlyRate };
    unlogged.push({ ...entry, attempt: { sent, held } });
  }
  for (const entry of entries) {
    if (entry.startTime) {
      const { sent } = entry.attempt ?? {};
      const first = logged.find((time) => startsWith(time, entry));
      const last = sent && logged.find((time) => startsWith(time, sent));
      for (const part of new Set([first, last]))
        if (part) await correct(errand, part, { ...entry, duration: part.duration });
      // Once a further part was sent, all before it had arrived.
      const arrived = last ? sent : first && sent && { ...sent, duration: 0 };
      const rest = withoutLogged(arrived ? since(entry, arrived) : entry, logged);
      if (rest) add(rest);
      continue;
    }
    const index = logged.findIndex((time) => isSame(time, entry));
    // Each logged entry accounts for only one of these.
    const [arrived] = index >= 0 ? logged.splice(index, 1) : [];
    if (arrived && (getChanges(arrived, entry).length === 0 || (await isCorrection(arrived))))
      await correct(errand, arrived, entry);
    else add(entry);
  }
  return unlogged;
}

async function fetchLoggedTimes(
  errand: Errand,
  workOrderId: number,
  cursor?: string | null,
): Promise<LoggedTime[]> {
  const pagination = { limit: PAGE_SIZE, cursor };
  const { workOrder } = await errand.query(WorkOrderLoggedTimesQueryDocument, {
    id: workOrderId,
    pagination,
  });
  const page = workOrder?.timeInfo?.trackedTimes;
  const rest = page?.hasMore && page.cursor ? await fetchLoggedTimes(errand, workOrderId, page.cursor) : [];
  return [...(page?.data ?? []), ...rest];
}

/**
 * The part of a stopwatch's time that isn't logged yet; null if all of it is. Entries are matched by their start. If
 * the stopwatch has run on since it was sent, the rest becomes an entry that starts where the logged part ends.
 */
export function withoutLogged<Entry extends Measured>(
  entry: Entry,
  logged: readonly Measured[],
): Entry | null {
  // The service refuses an entry without time.
  if (entry.duration <= 0) return null;
  const arrived = logged.find((time) => startsWith(time, entry));
  if (!arrived) return entry;
  const others = logged.filter((time) => time !== arrived);
  return withoutLogged(since(entry, arrived), others);
}

/** What a stopwatch has counted after this part of its time. The note told of the part. */
function since<Entry extends Measured>(entry: Entry, part: Measured): Entry {
  const end = toMilliseconds(part) + 1000 * part.duration;
  return {
    ...entry,
    startTime: new Date(end).toISOString(),
    duration: entry.duration - (end - toMilliseconds(entry)) / 1000,
    attempt: undefined,
  };
}

const toMilliseconds = ({ startTime }: Measured): number => Date.parse(startTime ?? "");

const startsWith = (logged: Measured, entry: Measured): boolean =>
  toMilliseconds(logged) === toMilliseconds(entry);

/** Typed-in time has no start to be known by. It is there as it was sent, or as it was corrected since. */
const isSame = (logged: LoggedTime, { attempt, ...entry }: TimeEntry): boolean =>
  !!attempt &&
  !logged.startTime &&
  !attempt.held.includes(logged.id) &&
  [attempt.sent, { ...entry, userId: entry.userId ?? attempt.sent.userId }].some(
    ({ duration, type, userId }) =>
      duration === logged.duration && type === logged.type && userId === logged.user?.id,
  );

/** What the person has changed since they sent it, and the service doesn't hold yet. */
function getChanges({ user, description, ...logged }: LoggedTime, { attempt, ...entry }: TimeEntry) {
  const held = { ...logged, userId: user?.id, description: description?.text ?? "" };
  const sent = attempt?.sent ?? entry;
  return (["duration", "type", "userId", "hourlyRate", "description"] as const).filter(
    (key) => ![undefined, null, sent[key], held[key]].includes(entry[key]),
  );
}

async function correct(errand: Errand, logged: LoggedTime, entry: TimeEntry): Promise<void> {
  const changes = getChanges(logged, entry);
  if (changes.length === 0) return;
  const workOrderTime = Object.fromEntries(changes.map((key) => [key, entry[key]]));
  const { data } = await errand.mutate(EditWorkOrderTimeDocument, {
    input: { workOrderTimeId: logged.id, workOrderTime },
  });
  const { success, errors } = data?.editWorkOrderTime ?? {};
  // A stopwatch's time is logged all the same. On finished work, not everybody may correct it.
  if (!success && !entry.startTime) throw new Error(errors?.[0]?.error || "The correction was refused.");
}
