import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { watchSession } from "#/data/session";
import { getAuthUser } from "#/data/storage/sessionValues";
import { CACHE_NETWORK, CACHE_SELECTOR, type OfflineSettings } from "#/data/store/offlineSettings";
import { resetSynchronizedCount } from "#/data/store/offlineSyncing";
import { store } from "#/data/store/store";
import { refreshCache } from "#/offline/caching/refreshCache";
import { sendOfflineWork } from "#/offline/shared/sendOfflineWork";

/** First sends what was done offline, then caches what has come of it. Never fails. */
export async function wentOnline(settings: OfflineSettings): Promise<void> {
  const isSignedIn = watchSession();
  const organizationId = getCurrentOrganizationId();
  const userId = (await getAuthUser())?.user?.id;
  if (!organizationId || !userId || !isSignedIn()) return;
  // The last success says nothing of this time.
  store.dispatch(resetSynchronizedCount({ organizationId }));
  const context = {
    from: "setIsOffline",
    authUserId: userId,
    authOrgId: organizationId,
    isOffline: false,
    settings,
  };
  await sendOfflineWork();

  // The person may have turned caching off while the changes were on their way.
  const { cache, network } = store.getState().offlineSettings;
  if (isSignedIn() && cache !== CACHE_SELECTOR.NONE && network !== CACHE_NETWORK.MANUAL)
    await refreshCache({ organizationId, userId, cache }, context);
}
