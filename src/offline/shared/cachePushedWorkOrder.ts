import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import { watchSession } from "#/data/session";
import { CACHE_SELECTOR } from "#/data/store/offlineSettings";
import type { CacheChoice } from "#/offline/caching/refreshCache";
import { getCachedWorkOrderDetails, withCachedFiles } from "#/offline/files/cachedFiles";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { isListedLater } from "#/workorders/shared/data/list/isListedLater";

/** In milliseconds. Somebody may hand over or delete hundreds at once: the service is asked when the last has come. */
const QUIET = 1000;
let latestLoss = 0;

type Ids = readonly { id: number }[];

interface PushedWorkOrder {
  id: number;
  status: IWorkOrderStatus;
  startDate?: string | null;
  archivedAt?: string | null;
  assignees?: Ids | null;
  teams?: Ids | null;
}

const isChosen = ({ userId, cache }: CacheChoice, workOrder: PushedWorkOrder, authUserTeams?: Ids | null) =>
  !workOrder.archivedAt &&
  !isListedLater(workOrder) &&
  (workOrder.assignees?.some(({ id }) => id === userId) ||
    (cache === CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS &&
      workOrder.teams?.some((team) => authUserTeams?.some(({ id }) => id === team.id))));

/** Brings the device in the background up to what the subscription `from` has told of. Never fails. */
export async function cachePushedWorkOrder(
  from: string,
  choice: CacheChoice,
  workOrder: PushedWorkOrder,
  authUserTeams?: Ids | null,
): Promise<void> {
  const { organizationId } = choice;
  const isSignedIn = watchSession();
  const context = { from, toUpsert: workOrder };
  try {
    const { fetchAndCacheWorkOrder } = await import("#/offline/caching/fetchAndCacheWorkOrder");
    if (isChosen(choice, workOrder, authUserTeams)) {
      if (isSignedIn()) await fetchAndCacheWorkOrder(organizationId, workOrder.id);
      // In its turn: an earlier push may still be fetching it.
    } else if (await withCachedFiles(() => getCachedWorkOrderDetails(organizationId, workOrder.id))) {
      // Offline, the person would do what is somebody else's by now, or deleted.
      const loss = ++latestLoss;
      await timeoutPromise(QUIET);
      if (loss !== latestLoss) return;
      const { refreshCache } = await import("#/offline/caching/refreshCache");
      if (isSignedIn()) await refreshCache(choice, context);
    }
  } catch (error) {
    logErrorAndGetMessage(error, context);
  }
}
