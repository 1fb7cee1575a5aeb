import { useTranslation } from "#/i18n/i18n";
import { FillRowFileInput } from "#/procedures/fill/files/FillRowFileInput";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { ChoiceButtons } from "#/procedures/fill/inputs/ChoiceButtons";
import { LongTextInput } from "#/procedures/fill/inputs/LongTextInput";
import { NotesAndFilesFooter } from "#/procedures/fill/inputs/NotesAndFilesFooter";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { ThemedText } from "#/ui/text/ThemedText";

export const FileFillRow = (row: KindRowProps) => (
  <FieldBox row={row}>
    <FillRowFileInput {...row} />
  </FieldBox>
);

export const HeadingRow = ({ formItem, labelStyle }: KindRowProps) => (
  <ThemedText
    role="heading"
    aria-level={2}
    color="textDefault"
    size="Normal"
    weight="Medium"
    style={labelStyle}
  >
    {formItem.label}
  </ThemedText>
);

export const InspectionFillRow = (row: KindRowProps) => (
  <FieldBox row={row}>
    <ChoiceButtons {...row} />
    <NotesAndFilesFooter {...row} />
  </FieldBox>
);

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
