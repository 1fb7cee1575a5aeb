import { useState } from "react";
import { ensureMaybeDate, formatCustomDateField } from "#/i18n/dates";
import { getDateFormatFromLocaleCode } from "#/i18n/dateStyles";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { DatePickerButton } from "#/ui/inputs/DatePickerButton";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";
import { useWorkingCopy } from "#/ui/sheets/useWorkingCopy";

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
  // What others change while the sheet is open, the person hasn't seen there.
  const [opened] = useWorkingCopy(isOpen, { onDateChange });
  const date = ensureMaybeDate(value);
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
        dueDate={date ? { date: date.toISOString(), isFullDay: !isDateAndTime } : null}
        onPick={(dueDate) => opened.onDateChange(dueDate?.date ?? "")}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
