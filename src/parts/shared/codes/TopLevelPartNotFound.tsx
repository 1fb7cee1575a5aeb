import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { NotFoundSheet } from "#/parts/scanner/results/NotFoundSheet";

interface Props {
  codeData: string;
  /** Each only for those who may. */
  onCreate?: () => void;
  onAttach?: () => void;
}

export function TopLevelPartNotFound({ codeData, onCreate, onAttach }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  return (
    <NotFoundSheet
      kind="part"
      codeData={codeData}
      primary={{ text: t("qrCode.newPartWithCode", labels), onPress: onCreate }}
      secondary={{ text: t("qrCode.attachCodeToExistingPart", labels), onPress: onAttach }}
    />
  );
}
