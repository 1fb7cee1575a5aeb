import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { useTranslation } from "#/i18n/i18n";
import { CopyableTokenizedText } from "#/ui/details/CopyableTokenizedText";
import { ExpandableTextBlock } from "#/ui/details/ExpandableTextBlock";

const LONG_DESCRIPTION = 300;

/** A long description is folded at first. Without a description, nothing is shown. */
export function DescriptionBlock({ description }: { description?: ITokenizedTextFragment | null }) {
  const { t } = useTranslation();
  if (!description?.text) return null;
  return (
    <ExpandableTextBlock
      label={t("componentLabels.description")}
      isExpandable={description.text.length > LONG_DESCRIPTION}
    >
      <CopyableTokenizedText {...description} />
    </ExpandableTextBlock>
  );
}
