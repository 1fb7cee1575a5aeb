import { differenceInMilliseconds, startOfDay, subMilliseconds } from "date-fns";
import type { IWorkOrderInput } from "#/data/schema.generated";
import type { WorkOrderFormDraft } from "#/data/store/workOrderForm";
import { splitAssigneeIds } from "#/ui/rows/splitAssigneeIds";
import { getStartDate } from "#/workorders/shared/form/schedule/startOffsets";
import { getCommonChanges } from "#/workorders/shared/form/getCommonChanges";
import { getWorkOrderPartsForGraphql } from "#/workorders/shared/form/workOrderParts";

/** Of the work order as the service has it. */
interface StoredDates {
  dueDate?: { date?: string | null } | null;
  startDate?: string | null;
  recurrence?: object | null;
  next?: object | null;
}

/**
 * The start stays as long before the due date as it is. Other clients also plan work for its due date, or leave a start
 * behind it: that work is listed from the day on which it is due, not once it is overdue. undefined if the start stays.
 */
function getStartDateChange(draft: WorkOrderFormDraft, stored: StoredDates): string | null | undefined {
  const { dueDate = stored.dueDate, startHoursFromDueDate: hours, recurrence = stored.recurrence } = draft;
  if (hours !== undefined || draft.dueDate === null) return getStartDate(dueDate?.date, hours);
  const [due, start] = [dueDate?.date, stored.startDate];
  if (!due || !start || !(draft.dueDate || draft.recurrence)) return undefined;
  // What has begun would leave the lists until then. But the next one of a schedule will start as long ahead as this one.
  const isRepeated = recurrence && !stored.next;
  if (!isRepeated && start < new Date().toISOString() && start < due) return undefined;
  const ahead = differenceInMilliseconds(stored.dueDate?.date ?? due, start);
  return (ahead > 0 ? subMilliseconds(due, ahead) : startOfDay(due)).toISOString();
}

/** Only what the draft holds; all else is undefined and isn't sent. */
export function getUpdateObject(draft: WorkOrderFormDraft, stored: StoredDates): IWorkOrderInput {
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
