import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { fetchLoggedTimes, isTypedEntry, withoutArrived } from "#/offline/sync/loggedTimes";
import { SyncJob } from "#/offline/sync/SyncJob";

const fetchTimes = ({ workOrderId, userId }: IWorkOrderTimeInput, ownId?: number) =>
  fetchLoggedTimes(
    new SyncJob({ organizationId: getCurrentOrganizationId() ?? 0, workOrderId }),
    userId ?? ownId,
  );

/** For a stopwatch's entry whose request got no answer: the part that hasn't arrived; null if all has. */
export const fetchUnloggedTime = async (
  entry: IWorkOrderTimeInput,
  userId?: number,
): Promise<IWorkOrderTimeInput | null> => withoutArrived(entry, await fetchTimes(entry, userId));

/** The ids of all time entries that the entry's person has on its work order. */
export const fetchTimeIds = async (entry: IWorkOrderTimeInput): Promise<number[]> =>
  (await fetchTimes(entry)).map(({ id }) => id);

/** Whether typed-in time has arrived since the service had only the entries with `earlierIds`. */
export const hasTypedTimeArrived = async (entry: IWorkOrderTimeInput, earlierIds: readonly number[]) =>
  (await fetchTimes(entry)).some((time) => !earlierIds.includes(time.id) && isTypedEntry(time, entry));
