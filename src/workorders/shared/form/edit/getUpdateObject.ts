import type { IWorkOrderInput } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { getStartDate } from "#/workorders/shared/form/schedule/startOffsets";
import { getCommonChanges } from "#/workorders/shared/form/getCommonChanges";
import { getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

type DatesDraft = Pick<WorkOrderFormDraft, "dueDate" | "startHoursFromDueDate" | "recurrence">;

/** The form shows the start as hours before the due date, so it moves with that. undefined if it stays. */
function getStartDateChange(draft: DatesDraft, stored: DatesDraft): string | null | undefined {
  const { dueDate = stored.dueDate, startHoursFromDueDate: hours = stored.startHoursFromDueDate } = draft;
  const start = getStartDate(dueDate?.date, hours);
  if (draft.startHoursFromDueDate !== undefined) return start;
  if (!draft.dueDate || (hours ?? -1) <= 0) return undefined;
  // What has begun would leave the lists until then. The next ones of a schedule start as long ahead as this one.
  const { recurrence = stored.recurrence } = draft;
  const began = getStartDate(stored.dueDate?.date, hours);
  const stays = !recurrence && began && began < new Date().toISOString() && began < (dueDate?.date ?? "");
  return stays ? undefined : start;
}

/** Only what the draft holds; all else is undefined and isn't sent. */
export function getUpdateObject(draft: WorkOrderFormDraft, stored: DatesDraft): IWorkOrderInput {
  const { assignees, dueDate, parts, customFieldValues } = draft;
  const ids = assignees === undefined ? undefined : splitAssigneeIds(assignees);
  return {
    ...getCommonChanges(draft),
    status: draft.status,
    recurrence: draft.recurrence,
    assigneeIds: ids?.userIds,
    teamIds: ids?.teamIds,
    selectedTagIds: draft.selectedTags?.map(({ id }) => id),
    vendorIds: draft.vendors?.map(({ id }) => id),
    dueDate: dueDate && (dueDate.date ? dueDate : null),
    startDate: getStartDateChange(draft, stored),
    partsUsed: parts === undefined ? undefined : getWorkOrderPartsForGraphql(parts),
    customFieldValues:
      customFieldValues &&
      Object.entries(customFieldValues).map(([id, value]) => ({ workOrderFieldId: Number(id), value })),
  };
}
