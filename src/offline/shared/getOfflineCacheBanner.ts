import type { I18n } from "#/i18n/i18n";
import type { BannerRecord } from "#/ui/feedback/Banner";

export const getOfflineCacheBanner = (t: I18n["t"]): BannerRecord => ({
  type: "INFO",
  message: t("offline::usingOfflineCacheBanner"),
});
