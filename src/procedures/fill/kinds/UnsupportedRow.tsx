import { useTranslation } from "#/i18n/i18n";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { ThemedText } from "#/ui/text/ThemedText";

export function UnsupportedRow(row: KindRowProps) {
  const { t } = useTranslation();
  return (
    <FieldBox row={row}>
      <ThemedText color="important" size="Medium">
        {t("unsupportedMessage")}
      </ThemedText>
    </FieldBox>
  );
}
