import { useTranslation } from "#/i18n/i18n";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { LongTextInput } from "#/procedures/fill/inputs/LongTextInput";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";

export function TextFillRow(row: KindRowProps) {
  const { t } = useTranslation();
  return (
    <FieldBox row={row}>
      <LongTextInput
        row={row}
        field="value"
        placeholder={row.isReadOnly ? "Field was left empty" : t("placeholders.text")}
      />
    </FieldBox>
  );
}
