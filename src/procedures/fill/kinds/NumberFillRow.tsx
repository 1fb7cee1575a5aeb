import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { NumberInput } from "#/procedures/fill/inputs/NumberInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";

export function NumberFillRow(row: KindRowProps) {
  const { t } = useTranslation();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const isAmount = row.formItem.type === IFormRowType.NumberAmount;
  const prompt = t(isAmount ? "placeholders.amount" : "placeholders.number");
  return (
    <FieldBox row={row} tellsFault={!row.isReadOnly}>
      <NumberInput
        row={row}
        editable={!row.isReadOnly}
        placeholder={row.isReadOnly ? t("procedures-details::fieldLeftEmpty") : prompt}
        unit={isAmount ? currencySymbol : undefined}
      />
    </FieldBox>
  );
}
