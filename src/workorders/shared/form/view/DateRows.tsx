/*
 * Shows the due date and the start date of the work order form as two rows that can be reset. The
 * start is held as a number of hours before the due date, not as a date of its own. Pressing a row
 * calls the parent's toggle, and a row whose toggle is missing is left out altogether. Resetting
 * the start writes to the draft from here, while resetting the due date is left to the parent.
 */
import { formatFormDueDate } from "#/i18n/dueDates";
import { useTranslation } from "#/i18n/i18n";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { formatStartOffset } from "#/workorders/shared/form/view/formatStartOffset";
import type { RowProps } from "#/workorders/shared/form/view/rowProps";

export interface DateRowsProps {
  onToggleDueDate?: () => void;
  /** Clears it, and what makes no sense without it. */
  onResetDueDate?: () => void;
  onToggleStartDate?: () => void;
}

export function DateRows({
  values,
  errors,
  onChange,
  onToggleDueDate,
  onResetDueDate,
  onToggleStartDate,
}: DateRowsProps & RowProps) {
  const { t, i18n } = useTranslation();
  const locale = getAuthUserDateLocale(useAuthUserRole().user);
  const { date, isFullDay = false } = values.dueDate ?? {};
  // Both a missing offset and 0 become -1, the same value that the start row's reset writes for
  // "no start". So 24 shows the row as set, while 0 and -1 offer to set it. The row also stays
  // visible when an offset is left without a due date, so that it can still be cleared.
  const hours = values.startHoursFromDueDate || -1;

  return (
    <>
      {onToggleDueDate && (
        <ResettableSectionRow
          label={t(date ? "workOrders::dueDate" : "workOrders::dueDateSchedule")}
          labelFullWidth={!date}
          content={date ? formatFormDueDate({ date, isFullDay }, locale) : t("actions.set")}
          hasValue={!!date}
          // Once there is a due date, the schedule has a row of its own, which shows its error.
          errorText={date ? undefined : (errors.dueDate ?? errors.recurrence)}
          onPress={onToggleDueDate}
          onReset={onResetDueDate}
        />
      )}
      {(!!date || hours !== -1) && onToggleStartDate && (
        <ResettableSectionRow
          label={t("workOrders::startDate")}
          content={hours === -1 ? t("actions.set") : formatStartOffset(i18n, hours)}
          hasValue={hours !== -1}
          onPress={onToggleStartDate}
          onReset={() => onChange({ startHoursFromDueDate: -1 })}
        />
      )}
    </>
  );
}
