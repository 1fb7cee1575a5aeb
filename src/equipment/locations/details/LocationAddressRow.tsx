import { env } from "#/config/environment";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTranslation } from "#/i18n/i18n";
import { Clipboard } from "#/platform/device/clipboard";
import { isIOS } from "#/platform/device/device";
import { canOpenUrl, openUrl } from "#/ui/links/openUrl";
import { SectionRow } from "#/ui/rows/SectionRow";
import { useActions } from "#/ui/sheets/useActions";

const GOOGLE_MAPS_APP = "comgooglemapsurl://";

export function LocationAddressRow({ address }: { address: string }) {
  const { t } = useTranslation();
  const showActions = useActions();

  async function offerActions() {
    const open = (text: string, map: string) => ({
      text,
      onPress: () => void openUrl(`${map}?q=${encodeURIComponent(address)}`).catch(showErrorAlert),
    });
    const google = t("locations-details::openGoogleMaps");
    const hasGoogleApp = isIOS && (await canOpenUrl(GOOGLE_MAPS_APP).catch(() => false));
    showActions(
      [
        { text: t("actions.copyToClipboard"), onPress: () => Clipboard.setString(address) },
        hasGoogleApp && open(google, GOOGLE_MAPS_APP),
        isIOS
          ? open(t("locations-details::openAppleMaps"), `${env.maps.apple}/`)
          : open(google, `${env.maps.google}/maps`),
      ],
      address,
    );
  }

  return (
    <SectionRow
      label={t("componentLabels.address")}
      content={address}
      contentAccent
      onPress={() => void offerActions()}
    />
  );
}
