import { useState } from "react";
import { ensureMaybeDate, formatCustomDateField } from "#/i18n/dates";
import { getDateFormatFromLocaleCode } from "#/i18n/dateStyles";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { DatePickerButton } from "#/ui/inputs/DatePickerButton";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";

interface Props {
  value: string;
  label?: string;
  isDateAndTime: boolean;
  /** Receives the date as ISO text; empty for no date. */
  onDateChange: (value: string) => void;
}

export function CustomFieldDateInput({ value, label, isDateAndTime, onDateChange }: Props) {
  const { t, i18n } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const [isOpen, setOpen] = useState(false);
  const date = ensureMaybeDate(value);
  const shownDate = date?.toISOString();
  return (
    <>
      <DatePickerButton
        label={label}
        value={
          date && formatCustomDateField(date, { dateFormat: dateFormatLocale, isDateTime: isDateAndTime })
        }
        dateFormat={getDateFormatFromLocaleCode(i18n, dateFormatLocale, !isDateAndTime)}
        isFocused={isOpen}
        onFocus={() => setOpen(true)}
      />
      {value && !date ? (
        <FieldInfoText
          warningText={t("common::errors.customFieldInvalidDate", { value: quoteString2(i18n, value) })}
        />
      ) : null}
      <DueDateSheetContainer
        show={isOpen}
        title={t("common::componentLabels.date")}
        timeLabel="Time"
        cancelText={t("common::actions.clear")}
        includeCancel
        includeTime={isDateAndTime}
        dateFormatLocale={dateFormatLocale}
        dueDate={shownDate ? { date: shownDate, isFullDay: !isDateAndTime } : null}
        onPick={(dueDate) => {
          // The sheet answers even if nothing was chosen. A stored value that isn't a date must survive that.
          if ((dueDate?.date ?? undefined) !== shownDate) onDateChange(dueDate?.date ?? "");
        }}
        onClear={() => onDateChange("")}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
