import { useEffect } from "react";
import { useSelector } from "react-redux";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { onOrganizationChange } from "#/data/graphql/currentOrganization";
import { onConnectionBack } from "#/data/graphql/late/onConnectionBack";
import { watchSession } from "#/data/session";
import { CACHE_NETWORK, CACHE_SELECTOR, type OfflineSettings } from "#/data/store/offlineSettings";
import { useIsConnectionExpensive } from "#/data/useZLNetworkState";
import type { CacheChoice } from "#/offline/caching/refreshCache";
import { getAppState, isActive } from "#/platform/device/appState";
import { callSoon } from "#/platform/device/callSoon";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useIsOfflineAllowed } from "#/session/useOfflineSettingsState";

/** In milliseconds. What is on screen comes first. */
const FIRST_ROUND_DELAY = 1500;
const SHORTEST_INTERVAL = 60_000;

/** 0 before the first round. While the person is in another organization, nothing tells of changes in this one. */
let lastRound = 0;
onOrganizationChange(() => (lastRound = 0));

/** Resolves to false after a failure. */
async function runRound(choice: CacheChoice): Promise<boolean> {
  const { organizationId, userId } = choice;
  lastRound = Date.now();
  const isSignedIn = watchSession();
  const context = {
    from: "Offline:handleCacheWorkOrderList",
    authOrganizationId: organizationId,
    authUserId: userId,
  };
  try {
    const { isRefreshingCacheFor, refreshCache } = await import("#/offline/caching/refreshCache");
    // Whoever pockets the phone may leave the network. A new round would begin with the list, and may not get it.
    if (!isActive(getAppState()) && isRefreshingCacheFor(choice.cache)) return true;
    return !isSignedIn() || (await refreshCache(choice, context));
  } catch (error) {
    logErrorAndGetMessage(error, context);
    return false;
  }
}

/**
 * Updates the cache of the person's work orders while its component is shown: once each time that the person comes into an
 * organization, then whenever changes may have been missed, or what failed may get through: after a return to the app, a
 * dead spot or a failed update, when the app is put away, and every few minutes. Gives what is cached, if anything is for
 * now. Renders the component again only when that changes.
 */
export function useOfflineIncrementalCache(): CacheChoice | undefined {
  const { user, organization } = useAuthUserRole();
  const isExpensive = useIsConnectionExpensive();
  const cache = useSelector(({ offlineSettings }: { offlineSettings: OfflineSettings }) => {
    const { network, isOffline } = offlineSettings;
    const fitsNetwork =
      network === CACHE_NETWORK.ANY_NETWORK || (network === CACHE_NETWORK.WIFI && !isExpensive);
    return fitsNetwork && !isOffline ? offlineSettings.cache : CACHE_SELECTOR.NONE;
  });
  const isAllowed = useIsOfflineAllowed();
  const isCachingIncrementally = isAllowed && cache !== CACHE_SELECTOR.NONE;
  const organizationId = organization?.id;
  const userId = user?.id;

  useEffect(() => {
    if (!isCachingIncrementally || !organizationId || !userId) return undefined;
    const choice = { organizationId, userId, cache };
    let isShown = true;
    let cancelRound = () => {};
    async function round() {
      const beganInSight = isActive(getAppState());
      const hasSucceeded = await runRound(choice);
      // The person sees the day's work on the screen, and may soon leave the network. In the background,
      // `callSoon` doesn't wait: after one that began there, round would follow upon round.
      if (!hasSucceeded && isShown && (beganInSight || isActive(getAppState()))) planRound();
    }
    function planRound() {
      cancelRound();
      // No longer than the interval: the clock may have been set back.
      const wait = Math.min(lastRound - Date.now(), 0) + SHORTEST_INTERVAL;
      cancelRound = callSoon(round, Math.max(wait, FIRST_ROUND_DELAY));
    }
    if (lastRound === 0) planRound();
    const removeListener = onConnectionBack(planRound);
    return () => {
      isShown = false;
      cancelRound();
      removeListener();
    };
  }, [isCachingIncrementally, organizationId, userId, cache]);

  return isCachingIncrementally && organizationId && userId ? { organizationId, userId, cache } : undefined;
}
