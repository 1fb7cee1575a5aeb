import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { NotFoundSheet } from "#/parts/scanner/results/NotFoundSheet";

interface Props {
  codeData: string;
  /** Each only for those who may. */
  onCreate?: () => void;
  onAttach?: () => void;
}

export function TopLevelAssetNotFound({ codeData, onCreate, onAttach }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  return (
    <NotFoundSheet
      kind="asset"
      codeData={codeData}
      primary={{ text: t("qrCode.newAssetWithCode", labels), onPress: onCreate }}
      secondary={{ text: t("qrCode.attachCodeToExistingAsset", labels), onPress: onAttach }}
    />
  );
}
