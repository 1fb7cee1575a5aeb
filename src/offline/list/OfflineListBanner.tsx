import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useTranslation } from "#/i18n/i18n";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { Banner } from "#/ui/feedback/Banner";

interface Props {
  /** Show only the offer to go online, not that this is the offline cache. */
  hideDefault: boolean;
}

export function OfflineListBanner({ hideDefault }: Props) {
  const { t } = useTranslation();
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { setIsOffline } = useOfflineSettingsState();
  if (isInternetReachable && isNetworkStable) {
    const message = t("offline::internetStableGoOnline");
    return <Banner banner={{ type: "SUCCESS", message }} onPress={() => setIsOffline(false)} />;
  }
  return hideDefault ? null : <Banner banner={getOfflineCacheBanner(t)} />;
}
