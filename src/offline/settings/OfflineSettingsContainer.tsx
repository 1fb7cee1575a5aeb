import { useEffect, useEffectEvent } from "react";
import { CACHE_NETWORK, CACHE_SELECTOR } from "#/data/store/offlineSettings";
import { getOfflineSyncing } from "#/layouts/offline";
import {
  clearCache,
  isRefreshingCacheFor,
  refreshCache,
  useIsRefreshingCache,
} from "#/offline/caching/refreshCache";
import { loadPendingWorkOrders } from "#/offline/pending/pendingRecords";
import { OfflineSettingsView } from "#/offline/settings/OfflineSettingsView";
import { useCacheContents } from "#/offline/settings/useCacheContents";
import { useOfflineSyncingMeta } from "#/offline/progress/useOfflineSyncingState";
import { useOfflineWorkOrderPendingListData } from "#/offline/useOfflineWorkOrderList";
import { navigation } from "#/platform/navigation/navigation";
import { useAppearance } from "#/platform/navigation/useAppearance";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";

/** Offline mode's switch, and what is kept on the device for it. */
export function OfflineSettingsContainer({ componentId }: { componentId: string }) {
  const { user, organization } = useAuthUserRole();
  const organizationId = organization?.id ?? 0;
  const { settings, updateSettings, setIsOffline } = useOfflineSettingsState();
  const { cache } = settings;
  const { isSyncing = false, successCount = 0 } = useOfflineSyncingMeta(organizationId) ?? {};
  const pending = useOfflineWorkOrderPendingListData(organizationId);
  const isBusy = useIsRefreshingCache();
  const { workOrders, freeSpace, reload } = useCacheContents(organizationId, isBusy);

  /** Does nothing in offline mode. */
  async function refresh() {
    if (isRefreshingCacheFor(cache)) return;
    await refreshCache({ organizationId, userId: user?.id ?? 0, cache }, "Offline:handleRefreshWorkOrders");
  }

  const clear = () => clearCache(organizationId).then(reload);

  useAppearance(componentId, { onAppear: reload });

  useEffect(() => void loadPendingWorkOrders(organizationId), [organizationId]);

  const follow = useEffectEvent((choice: CACHE_SELECTOR) =>
    choice === CACHE_SELECTOR.NONE ? clear() : refresh(),
  );
  useEffect(() => void follow(cache), [cache]);

  return (
    <OfflineSettingsView
      settings={settings}
      workOrders={workOrders}
      freeSpace={freeSpace}
      isBusy={isBusy}
      isSyncing={isSyncing}
      successCount={successCount}
      pendingCount={Object.keys(pending ?? {}).length}
      onSetIsOffline={setIsOffline}
      onChooseCache={(choice) => updateSettings({ cache: choice })}
      onChooseNetwork={(network) => {
        updateSettings({ network });
        if (network === CACHE_NETWORK.ANY_NETWORK) void refresh();
      }}
      onRefresh={refresh}
      onClear={clear}
      onGoToSyncing={() => navigation.push(componentId, getOfflineSyncing())}
    />
  );
}
