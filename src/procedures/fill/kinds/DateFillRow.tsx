import { useState } from "react";
import { ensureMaybeDate, formatDateOnly, formatDateTime } from "#/i18n/dates";
import { getDateFormatFromLocaleCode } from "#/i18n/dateStyles";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { DatePickerButton } from "#/ui/inputs/DatePickerButton";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";

export function DateFillRow(row: KindRowProps) {
  const { t, i18n } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const isDateAndTime = !!row.formItem.isDateAndTime;
  const value = row.value ?? "";
  const date = ensureMaybeDate(value);
  /** While the calendar is open. */
  const [before, setBefore] = useState<string>();
  const isOpen = before !== undefined;

  return (
    <FieldBox row={row}>
      <DatePickerButton
        label={row.formItem.label}
        inputStyle="procedure"
        // A stored value that isn't a date is shown as it is.
        value={date ? (isDateAndTime ? formatDateTime : formatDateOnly)(date, dateFormatLocale) : value}
        dateFormat={getDateFormatFromLocaleCode(i18n, dateFormatLocale, !isDateAndTime)}
        isDisabled={row.isReadOnly}
        isFocused={isOpen}
        onFocus={() => {
          row.onFocus();
          setBefore(value);
        }}
      />
      <DueDateSheetContainer
        show={isOpen}
        title={t("dates::date")}
        timeLabel={t("dates::time")}
        cancelText={t("actions.clear")}
        includeCancel
        includeTime={isDateAndTime}
        dateFormatLocale={dateFormatLocale}
        dueDate={date ? { date: date.toISOString(), isFullDay: !isDateAndTime } : null}
        onPick={(picked) => {
          const change = { value: picked?.date ?? "" };
          row.onEdit({ ...change, before });
          row.onCommit(change);
        }}
        onClose={() => setBefore(undefined)}
      />
    </FieldBox>
  );
}
