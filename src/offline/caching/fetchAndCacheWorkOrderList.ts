import { CACHE_SELECTOR, updateOfflineSettings } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { getWorkOrderOfflineCachingList } from "#/offline/caching/cachingQueries";
import { CACHED_AT_ONCE, fetchTexts } from "#/offline/caching/fetchAndCacheWorkOrder";
import { fetchPictures } from "#/offline/caching/fetchPictures";
import type { CacheChoice } from "#/offline/caching/refreshCache";
import {
  clearCachedWorkOrder,
  describeSurroundings,
  getCachedWorkOrderIds,
  getCachedWorkOrderMetadata,
  getCachedWorkOrdersMetadata,
  withCachedFiles,
} from "#/offline/files/cachedFiles";
import { getUnsentIds } from "#/offline/pending/getUnsentIds";

/**
 * Brings the person's open work orders onto the device, then their pictures, and takes all others off it, unless they
 * have unsent changes. Nothing more is fetched once `isWanted` says no.
 */
export async function fetchAndCacheWorkOrderList(
  { organizationId, userId, cache }: CacheChoice,
  isWanted: () => boolean,
): Promise<void> {
  if (!isWanted()) return;
  const { workOrders, date, ...answer } = await getWorkOrderOfflineCachingList({
    assignees: [userId],
    ...(cache === CACHE_SELECTOR.ASSIGNED_TO_ME_OR_TEAMS && { userIdsInTeams: [userId] }),
  });
  if (!isWanted() || answer.organizationId !== organizationId) return;
  // Work orders with unsent changes stay, even if a colleague has closed them.
  const keptIds = new Set([...workOrders.map(({ id }) => id), ...(await getUnsentIds(organizationId))]);
  await withCachedFiles(() => clearOthers(organizationId, keptIds, date));

  const stored = new Map(
    (await getCachedWorkOrdersMetadata(organizationId)).map((entry) => [entry.id, entry]),
  );
  const changed = workOrders.flatMap((workOrder) => {
    const { id, updatedAt, lastMessageSentAt } = workOrder;
    const copy = stored.get(id);
    const refreshComments = !copy || copy.lastMessageSentAt < (lastMessageSentAt ?? "");
    // A new message changes the details too: they say when it came and whether it is unread.
    return refreshComments ||
      copy.updatedAt < updatedAt ||
      copy.surroundings !== describeSurroundings(workOrder)
      ? { id, refreshComments }
      : [];
  });

  const failures: PromiseRejectedResult[] = [];
  let requestsInVain = 0;
  // A few at a time, so that what the service pushes meanwhile doesn't wait behind thousands. One request may get lost;
  // after several, the service is down or the device full.
  for (let start = 0; start < changed.length && requestsInVain < 3 && isWanted(); start += CACHED_AT_ONCE) {
    const next = changed.slice(start, start + CACHED_AT_ONCE);
    const outcomes = await Promise.allSettled(
      next.map(({ id, refreshComments }) => fetchTexts(organizationId, id, { refreshComments })),
    );
    const failed = outcomes.filter((outcome) => outcome.status === "rejected");
    requestsInVain = failed.length < next.length ? 0 : requestsInVain + 1;
    failures.push(...failed);
  }
  if (!isWanted()) return;
  // Only now: the person may be about to leave the network.
  const pictures = fetchAllPictures(organizationId, isWanted);
  // They go on meanwhile: on a slow line they take long, and the next try shouldn't wait for them.
  if (failures[0]) throw failures[0].reason;
  store.dispatch(updateOfflineSettings({ lastSync: date.toISOString() }));
  await pictures;
}

async function fetchAllPictures(organizationId: number, isWanted: () => boolean): Promise<void> {
  const copies = await getCachedWorkOrdersMetadata(organizationId);
  // Photos first: a portrait that can't be fetched is missing in all of a person's work orders.
  copies.sort(({ missingPictures: a = [] }, { missingPictures: b = [] }) => b.length - a.length);
  let inVain = 0;
  // After several in a row, their server is down or blocked, or the device full.
  const isWorthwhile = () => isWanted() && inVain < 10;
  const fetches = copies.map(async ({ id, missingPictures = [] }) => {
    if (missingPictures.length === 0) return;
    inVain = (await fetchPictures(organizationId, id, isWorthwhile)) ? 0 : inVain + 1;
  });
  await Promise.all(fetches);
}

async function clearOthers(organizationId: number, keptIds: ReadonlySet<number>, listedAt: Date) {
  for (const id of await getCachedWorkOrderIds(organizationId)) {
    if (keptIds.has(id)) continue;
    const cachedAt = (await getCachedWorkOrderMetadata(organizationId, id))?.cachedAt ?? "";
    // One that was pushed after the list was asked for is newer than the list. Later than now: the clock was set back.
    const isNewer = cachedAt > listedAt.toISOString() && cachedAt <= new Date().toISOString();
    if (!isNewer) await clearCachedWorkOrder(organizationId, id);
  }
}
