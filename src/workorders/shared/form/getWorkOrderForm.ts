import { toPickedTeam, toPickedUser } from "#/data/pickedEntities";
import { IRecurrenceType } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import type { DateFormatCode } from "#/i18n/dates";
import { formatFormDueDate, getStartHoursFromDueDate } from "#/i18n/dueDates";
import { i18n } from "#/i18n/i18n";
import { formatRecurrence } from "#/i18n/recurrence";
import { toFormItem } from "#/procedures/shared/formItems";
import { getThumbnailLocalIdAndClientAttachmentsForEdit } from "#/ui/attachments/attachmentsOfForm";
import type { IWorkOrderDetailsFieldsFragment } from "#/workorders/shared/data/details/WorkOrderDetailsFieldsFragment.generated";
import type { IWorkOrderDetailsWorkOrderFragment } from "#/workorders/shared/data/details/WorkOrderDetailsWorkOrder.generated";
import { getWorkOrderFormParts } from "#/workorders/shared/form/workOrderParts";

type WorkOrder = IWorkOrderDetailsWorkOrderFragment & { form?: IWorkOrderDetailsFieldsFragment | null };

const toProcedure = ({ id, formTemplateId, title, description, rows }: IWorkOrderDetailsFieldsFragment) => ({
  id,
  formTemplateId,
  title,
  description: description?.text,
  formItems: rows.map((row) => ({
    ...toFormItem(row, String(row.id)),
    formTemplateRowId: row.formTemplateRowId,
  })),
});

/** A stored work order as a draft with every field. */
export function getWorkOrderForm(workOrder: WorkOrder): WorkOrderFormDraft {
  const { asset, dueDate, startDate, recurrence, form } = workOrder;
  const location = workOrder.location ?? null;
  return {
    title: workOrder.title,
    description: workOrder.description?.text ?? "",
    status: workOrder.status,
    priority: workOrder.priority,
    location,
    asset: asset ? { ...asset, location } : null,
    dueDate: dueDate ? { date: dueDate.date ?? null, isFullDay: dueDate.isFullDay } : null,
    // If only the due date was moved, it may lie before the start date. No offset can express that.
    startHoursFromDueDate:
      startDate && dueDate?.date ? Math.max(getStartHoursFromDueDate(dueDate.date, startDate), -1) : -1,
    assignees: [...workOrder.teams.map(toPickedTeam), ...workOrder.assignees.map(toPickedUser)],
    requester: workOrder.requester ?? null,
    selectedTags: workOrder.tags,
    ...getThumbnailLocalIdAndClientAttachmentsForEdit(workOrder),
    // Without what the service adds: a schedule that was tried out and put back is the same.
    recurrence: recurrence
      ? {
          type: recurrence.type,
          interval: recurrence.type === IRecurrenceType.Daily ? undefined : recurrence.interval,
          precision: recurrence.precision?.length ? recurrence.precision : undefined,
        }
      : null,
    inputForm: form ? toProcedure(form) : null,
    vendors: workOrder.vendors,
    parts: getWorkOrderFormParts(workOrder.parts),
    customFieldValues: Object.fromEntries(
      workOrder.customFieldValues.map(({ workOrderFieldId, value }) => [workOrderFieldId, value ?? ""]),
    ),
  };
}

/** Day and time are sent together, and so are the parts of a schedule. */
export const joinDates = ({ dueDate, recurrence }: WorkOrderFormDraft, code?: DateFormatCode) => ({
  due: dueDate?.date
    ? formatFormDueDate({ ...dueDate, date: dueDate.date }, code)
    : i18n.t("workOrders::dueDateFilters.noDueDate"),
  schedule: formatRecurrence(i18n, recurrence),
});
