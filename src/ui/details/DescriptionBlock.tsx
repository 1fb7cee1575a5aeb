import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { ExpandableTextBlock } from "#/ui/details/ExpandableTextBlock";

const LONG_DESCRIPTION = 300;

/** A long one begins folded. Without a text, nothing is drawn. */
export function DescriptionBlock({ description }: { description?: ITokenizedTextFragment | null }) {
  const { t } = useTranslation();
  if (!description?.text) return null;
  return (
    <ExpandableTextBlock
      label={t("componentLabels.description")}
      isExpandable={description.text.length > LONG_DESCRIPTION}
      showBottomBorder={false}
    >
      <CopyableTokenizedText {...description} />
    </ExpandableTextBlock>
  );
}
