import type { I18n } from "#/i18n/i18n";
import type { BannerRecord } from "#/ui/feedback/Banner";

export const getOfflinePendingDataSyncBanner = (t: I18n["t"]): BannerRecord => ({
  type: "WARNING",
  message: t("offline::offlinePendingDataBanner"),
});
