/*
 * Lets a person choose how many hours before its due date a work order starts. The sheet edits a
 * working copy, so the form hears of a choice only through Done, and only if it differs from what
 * the form holds. The recurrence decides the proposal, the list and the upper limit, all taken
 * from the functions in startOffsets.
 */
import type { RecurrenceDraft } from "#/data/store/workOrderForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { EditingSheet } from "#/workorders/shared/form/schedule/EditingSheet";
import {
  getDefaultChoiceStartHoursFromDueDate,
  getMaximumStartHoursFromDueDate,
  getStartDateOptions,
} from "#/workorders/shared/form/schedule/startOffsets";
import { useWorkingCopy } from "#/ui/sheets/useWorkingCopy";
import { ValuePicker } from "#/workorders/shared/form/schedule/ValuePicker";

interface Props {
  show: boolean;
  recurrence: RecurrenceDraft | null;
  /** -1 for none. */
  startHoursFromDueDate: number;
  onPick: (hours: number) => void;
  onClose: () => void;
}

export function StartDatePicker({ show, recurrence, startHoursFromDueDate, onPick, onClose }: Props) {
  const { t, i18n } = useTranslation();
  const workOrder = useEntityLabels().workOrder.toLowerCase();
  // With no offset yet (-1) the copy begins at the proposal, 24 for a work order that doesn't
  // repeat. As 24 differs from -1, Done stores it even if nothing was touched. A proposal of 0
  // keeps Done disabled.
  const [hours, setHours] = useWorkingCopy(
    show,
    startHoursFromDueDate === -1 ? getDefaultChoiceStartHoursFromDueDate(recurrence) : startHoursFromDueDate,
  );

  return (
    <EditingSheet
      show={show}
      title={t("work-orders-form::startDate.startDate")}
      isDoneDisabled={hours === 0}
      // Another client may have set an earlier start than can be chosen here. Who only looks at it leaves it alone.
      onDone={() =>
        hours !== startHoursFromDueDate &&
        onPick(Math.min(hours, getMaximumStartHoursFromDueDate(recurrence)))
      }
      onClose={onClose}
    >
      {() => (
        <ValuePicker
          label={t("work-orders-form::startDate.showThisWorkOrder", { workOrder })}
          options={getStartDateOptions(i18n, recurrence, hours, (time) =>
            t("work-orders-form::startDate.beforeDueDate", { time }),
          )}
          value={hours}
          onChange={setHours}
        />
      )}
    </EditingSheet>
  );
}
