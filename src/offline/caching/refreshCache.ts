import { useSyncExternalStore } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { updateBatchWorkOrder } from "#/data/store/offlineData";
import { type CACHE_SELECTOR, updateOfflineSettings } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { stopCachings, watchCaching } from "#/offline/caching/watchCaching";
import { clearCachedWorkOrder, getCachedWorkOrderIds } from "#/offline/files/cachedFiles";
import { getUnsentIds } from "#/offline/pending/getUnsentIds";
import { makeListeners } from "#/platform/runtime/makeListeners";

export interface CacheChoice {
  organizationId: number;
  userId: number;
  cache: CACHE_SELECTOR;
}

interface Refresh {
  cache: CACHE_SELECTOR;
  isWanted: () => boolean;
}

/** The last one that has begun. Once it has failed, its pictures go on until the next one takes over. */
let latest: Refresh | undefined;
let isRunning = false;
const listeners = makeListeners();

function setRunning(value: boolean): void {
  isRunning = value;
  listeners.call();
}

/** Whether an update of the cache is under way, whichever screen has started it. */
export const useIsRefreshingCache = (): boolean => useSyncExternalStore(listeners.add, () => isRunning);

export const isRefreshingCacheFor = (cache: CACHE_SELECTOR): boolean =>
  isRunning && latest?.cache === cache && latest.isWanted();

/**
 * Updates the cache and notes when, taking over from an update under way. Resolves to false after a failure, which is
 * reported with `context`.
 */
export async function refreshCache(
  { organizationId, userId, cache }: CacheChoice,
  context: string | Record<string, unknown>,
): Promise<boolean> {
  const mayCache = watchCaching(organizationId);
  if (!mayCache()) return true;
  const refresh: Refresh = { cache, isWanted: () => latest === refresh && mayCache() };
  latest = refresh;
  setRunning(true);
  try {
    // Loaded only now: the documents of details and comments are long.
    const { fetchAndCacheWorkOrderList } = await import("#/offline/caching/fetchAndCacheWorkOrderList");
    await fetchAndCacheWorkOrderList({ organizationId, userId, cache }, refresh.isWanted);
    return true;
  } catch (error) {
    if (!refresh.isWanted()) return true;
    logErrorAndGetMessage(error, context);
    return false;
  } finally {
    if (latest === refresh) setRunning(false);
  }
}

/** Deletes the cached copies, except those of work orders with unsent changes. The changes themselves stay too. */
export async function clearCache(organizationId: number): Promise<void> {
  stopCachings();
  store.dispatch(updateOfflineSettings({ lastSync: null }));
  const keptIds = await getUnsentIds(organizationId);
  const shown = Object.entries(store.getState().offlineData.cachedData[organizationId] ?? {});
  const cached = Object.fromEntries(shown.filter(([id]) => keptIds.has(Number(id))));
  store.dispatch(updateBatchWorkOrder({ organizationId, cached }));
  for (const id of await getCachedWorkOrderIds(organizationId))
    if (!keptIds.has(id)) await clearCachedWorkOrder(organizationId, id);
}
