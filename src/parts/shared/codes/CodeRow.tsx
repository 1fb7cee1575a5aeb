import { useTranslation } from "#/i18n/i18n";
import { getBarcodeViewer } from "#/layouts/viewers";
import { navigation } from "#/platform/navigation/navigation";
import { SectionRow } from "#/ui/rows/SectionRow";

/** The code of an asset or a part among its details. A tap shows it large enough to be scanned. */
export function CodeRow({ entityName, code }: { entityName: string; code: string }) {
  const { t } = useTranslation();
  return (
    <SectionRow
      label={t("componentLabels.qrCode")}
      content={code}
      contentAccent
      onPress={() => void navigation.showModal(getBarcodeViewer({ entityName, barcodeValue: code }))}
    />
  );
}
