import { useZLNetworkState } from "#/data/useZLNetworkState";
import { formatForDetails, isLessThanTimeApart } from "#/i18n/dates";
import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";
import { Banner } from "#/ui/feedback/Banner";

const DAY = 86_400_000;

interface Props {
  /** Show only the offer to go online, not that this is the offline cache. */
  hideDefault: boolean;
}

export function OfflineListBanner({ hideDefault }: Props) {
  const { t, labels } = useTexts();
  const { isInternetReachable, isNetworkStable } = useZLNetworkState();
  const { settings, setIsOffline } = useOfflineSettingsState();
  const { lastSync } = settings;
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const isOld = useAtThisMoment((now) => !!lastSync && !isLessThanTimeApart(lastSync, now, DAY));
  if (isInternetReachable && isNetworkStable) {
    const message = t("offline::internetStableGoOnline");
    return <Banner banner={{ type: "SUCCESS", message }} onPress={() => setIsOffline(false)} />;
  }
  if (hideDefault) return null;
  const banner = getOfflineCacheBanner(t);
  const notes = [banner.message];
  // Whoever has just signed in may have left before all was there.
  if (!lastSync) notes.push(t("offline::someMayBeMissing", labels));
  // Whoever opens the app rarely takes the work of months ago for today's.
  else if (isOld)
    notes.push(`${t("offline-settings::cacheLastUpdated")}: ${formatForDetails(lastSync, dateFormatLocale)}`);
  return <Banner banner={{ ...banner, message: notes.join("\n") }} />;
}
