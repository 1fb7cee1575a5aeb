import { useTexts } from "#/i18n/entityLabels";
import { NotFoundSheet } from "#/parts/scanner/results/NotFoundSheet";

interface Props {
  kind: "asset" | "part";
  codeData: string;
  /** Both are absent where the person lacks the right. */
  onCreate?: () => void;
  onAttach?: () => void;
}

const texts = {
  asset: { create: "qrCode.newAssetWithCode", attach: "qrCode.attachCodeToExistingAsset" },
  part: { create: "qrCode.newPartWithCode", attach: "qrCode.attachCodeToExistingPart" },
} as const;

/** A code that nothing carries, scanned outside a picker. */
export function TopLevelNotFound({ kind, codeData, onCreate, onAttach }: Props) {
  const { t, labels } = useTexts();
  return (
    <NotFoundSheet
      kind={kind}
      codeData={codeData}
      primary={{ text: t(texts[kind].create, labels), onPress: onCreate }}
      secondary={{ text: t(texts[kind].attach, labels), onPress: onAttach }}
    />
  );
}
