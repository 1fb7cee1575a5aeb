import { useState } from "react";
import { useDispatch } from "react-redux";
import { CACHE_SELECTOR } from "#/data/store/offlineSettings";
import { resetSynchronizedCount } from "#/data/store/offlineSyncing";
import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useTexts } from "#/i18n/entityLabels";
import { getOfflineSyncing } from "#/layouts/offline";
import {
  getFailedIds,
  useOfflineSyncingData,
  useOfflineSyncingMeta,
} from "#/offline/progress/useOfflineSyncingState";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { Banner } from "#/ui/feedback/Banner";

/** Above the online lists: how the synchronization goes, or the offer to go offline. Empty most of the time. */
export function OfflineSyncStatusBanner({ componentId }: { componentId: string }) {
  const { t, labels } = useTexts();
  const dispatch = useDispatch();
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const { isSyncing, successCount = 0 } = useOfflineSyncingMeta(organizationId) ?? {};
  const errorCount = getFailedIds(useOfflineSyncingData(organizationId)).length;
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { settings, isOfflineAllowed, setIsOffline } = useOfflineSettingsState();
  const offersOffline =
    isOfflineAllowed && settings.cache !== CACHE_SELECTOR.NONE && !isInternetReachable && isNetworkStable;
  // The offer comes back with the next outage.
  const [isDeclined, setDeclined] = useState(false);
  if (isDeclined && isInternetReachable) setDeclined(false);

  const openSyncing = () => void navigation.push(componentId, getOfflineSyncing());

  function renderStatus() {
    if (isSyncing)
      return (
        <Banner
          banner={{ type: "WARNING", message: t("offline::syncingInProgress") }}
          onPress={openSyncing}
        />
      );
    if (errorCount > 0) {
      const message = t("offline::countErrorDuringSync", { count: errorCount });
      return <Banner banner={{ type: "ERROR", message }} onPress={openSyncing} />;
    }
    if (successCount === 0) return null;
    const message = t("offline::synchronizedCountWorkOrder", { ...labels, count: successCount });
    return (
      <Banner
        key="success"
        banner={{ type: "SUCCESS", message, closeable: true }}
        onRemove={() => dispatch(resetSynchronizedCount({ organizationId }))}
      />
    );
  }

  // What became of the last synchronization may stand there all day: it must not hide the offer.
  return (
    <>
      {renderStatus()}
      {offersOffline && !isDeclined && (
        <Banner
          banner={{ type: "INFO", message: t("offline::internetUnreachableGoOffline"), closeable: true }}
          onPress={() => setIsOffline(true)}
          onRemove={() => setDeclined(true)}
        />
      )}
    </>
  );
}
