import type { IWorkOrderInput } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { getStartDate } from "#/workorders/form/schedule/startOffsets";
import { getCommonChanges } from "#/workorders/shared/form/getCommonChanges";
import { getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

/** Only what the draft holds; all else is undefined and isn't sent. */
export function getUpdateObject(
  draft: WorkOrderFormDraft,
  stored: Pick<WorkOrderFormDraft, "dueDate">,
): IWorkOrderInput {
  const { assignees, dueDate, startHoursFromDueDate: hours, parts, customFieldValues } = draft;
  const ids = assignees === undefined ? undefined : splitAssigneeIds(assignees);
  const due = dueDate === undefined ? stored.dueDate : dueDate;
  return {
    ...getCommonChanges(draft),
    status: draft.status,
    recurrence: draft.recurrence,
    assigneeIds: ids?.userIds,
    teamIds: ids?.teamIds,
    selectedTagIds: draft.selectedTags?.map(({ id }) => id),
    vendorIds: draft.vendors?.map(({ id }) => id),
    dueDate: dueDate && (dueDate.date ? dueDate : null),
    startDate:
      hours !== undefined && (dueDate || stored.dueDate) ? getStartDate(due?.date, hours) : undefined,
    partsUsed: parts === undefined ? undefined : getWorkOrderPartsForGraphql(parts),
    customFieldValues:
      customFieldValues &&
      Object.entries(customFieldValues).map(([id, value]) => ({ workOrderFieldId: Number(id), value })),
  };
}
