import { useSyncExternalStore } from "react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { updateBatchWorkOrder } from "#/data/store/offlineData";
import { type CACHE_SELECTOR, updateOfflineSettings } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { stopCachings, watchCaching } from "#/offline/caching/watchCaching";
import { clearPath } from "#/offline/files/fileOperations";
import { getCachedPath } from "#/offline/files/paths";

export interface CacheChoice {
  organizationId: number;
  userId: number;
  cache: CACHE_SELECTOR;
}

let running: { cache: CACHE_SELECTOR; isWanted: () => boolean } | undefined;
const listeners = new Set<() => void>();

function setRunning(refresh: typeof running): void {
  running = refresh;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whoever has started it. */
export const useIsRefreshingCache = (): boolean => useSyncExternalStore(subscribe, () => !!running);

export const isRefreshingCacheFor = (cache: CACHE_SELECTOR): boolean =>
  running?.cache === cache && running.isWanted();

/** Updates the cache and notes when, taking over from an update under way. A failure is reported with `context`. */
export async function refreshCache(
  { organizationId, userId, cache }: CacheChoice,
  context: string | Record<string, unknown>,
): Promise<void> {
  const refresh = { cache, isWanted: watchCaching(organizationId) };
  if (!refresh.isWanted()) return;
  setRunning(refresh);
  try {
    // The documents of details and comments are long.
    const { fetchAndCacheWorkOrderList } = await import("#/offline/caching/fetchAndCacheWorkOrderList");
    const date = refresh.isWanted() && (await fetchAndCacheWorkOrderList(organizationId, userId, cache));
    if (date) store.dispatch(updateOfflineSettings({ lastSync: date.toISOString() }));
  } catch (error) {
    if (refresh.isWanted()) logErrorAndGetMessage(error, context);
  } finally {
    if (running === refresh) setRunning(undefined);
  }
}

/** Deletes the copies alone. What waits to be sent exists nowhere else, and stays. */
export async function clearCache(organizationId: number): Promise<void> {
  stopCachings();
  store.dispatch(updateOfflineSettings({ lastSync: null }));
  store.dispatch(updateBatchWorkOrder({ organizationId, cached: {} }));
  await clearPath(getCachedPath(organizationId));
}
