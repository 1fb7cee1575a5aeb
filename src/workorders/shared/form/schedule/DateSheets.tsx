import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { useTranslation } from "#/i18n/i18n";
import { getEditWorkOrder } from "#/layouts/workOrders";
import { navigation } from "#/platform/navigation/navigation";
import { getAuthUserDateLocale } from "#/session/signedInUser";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { DueDateSheetContainer } from "#/ui/sheets/DueDateSheetContainer";
import { useWorkingCopy } from "#/ui/sheets/useWorkingCopy";
import { RecurrenceSheet } from "#/workorders/shared/form/schedule/RecurrenceSheet";
import { StartDatePicker } from "#/workorders/shared/form/schedule/StartDatePicker";
import { getMaximumStartHoursFromDueDate } from "#/workorders/shared/form/schedule/startOffsets";
import type { Occurrence } from "#/workorders/shared/form/formatRepeatableWorkOrderTitle";

export type DateSheet = "dueDate" | "startDate" | "recurrence";

interface Props {
  componentId: string;
  shown?: DateSheet;
  values: WorkOrderFormDraft;
  /** What the due date took along when it was cleared. */
  cleared?: WorkOrderFormDraft;
  nextWorkOrder?: Occurrence | null;
  onChange: (changes: WorkOrderFormDraft) => void;
  onClose: () => void;
}

export function DateSheets({ componentId, shown, cleared, nextWorkOrder, onClose, ...form }: Props) {
  // As the form was when the sheet opened. What others change meanwhile, the person hasn't seen there.
  const [{ values, onChange }] = useWorkingCopy(shown, form);
  const { t } = useTranslation();
  const dateFormatLocale = getAuthUserDateLocale(useAuthUserRole().user);
  const { dueDate = null, recurrence = null } = values;
  const startHours = values.startHoursFromDueDate || -1;

  return (
    <>
      <DueDateSheetContainer
        show={shown === "dueDate"}
        title={t("dates::dueDate")}
        dueDate={dueDate}
        dateFormatLocale={dateFormatLocale}
        onPick={(picked) => picked && onChange({ ...(!dueDate?.date && cleared), dueDate: picked })}
        onClose={onClose}
      />
      <StartDatePicker
        show={shown === "startDate"}
        recurrence={recurrence}
        startHoursFromDueDate={startHours}
        onPick={(hours) => hours > 0 && onChange({ startHoursFromDueDate: hours })}
        onClose={onClose}
      />
      <RecurrenceSheet
        show={shown === "recurrence"}
        date={dueDate?.date}
        dateFormatLocale={dateFormatLocale}
        recurrence={recurrence}
        nextWorkOrder={nextWorkOrder}
        onPick={(picked) => {
          const startHoursFromDueDate = getMaximumStartHoursFromDueDate(picked);
          // A later start stays, also one that another client has set and the form can't show.
          onChange({
            recurrence: picked,
            ...(startHours > startHoursFromDueDate && { startHoursFromDueDate }),
          });
        }}
        onGoToNextWorkOrder={({ id }) => void navigation.push(componentId, getEditWorkOrder(id))}
        onClose={onClose}
      />
    </>
  );
}
