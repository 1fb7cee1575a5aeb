import { useZLNetworkState } from "#/data/useZLNetworkState";
import { useTexts } from "#/i18n/entityLabels";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { Banner } from "#/ui/feedback/Banner";

interface Props {
  /** Show only the offer to go online, not that this is the offline cache. */
  hideDefault: boolean;
}

export function OfflineListBanner({ hideDefault }: Props) {
  const { t, labels } = useTexts();
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { settings, setIsOffline } = useOfflineSettingsState();
  if (isInternetReachable && isNetworkStable) {
    const message = t("offline::internetStableGoOnline");
    return <Banner banner={{ type: "SUCCESS", message }} onPress={() => setIsOffline(false)} />;
  }
  if (hideDefault) return null;
  const banner = getOfflineCacheBanner(t);
  // Whoever has just signed in may have left before all was there.
  const missing = !settings.lastSync && t("offline::someMayBeMissing", labels);
  return <Banner banner={missing ? { ...banner, message: `${banner.message}\n${missing}` } : banner} />;
}
