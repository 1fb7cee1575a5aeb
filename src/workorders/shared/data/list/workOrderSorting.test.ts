import { expect, test } from "vitest";
import { IWorkOrderPriority } from "#/data/schema.generated";
import { WorkOrderSortType } from "#/data/store/workOrderList";
import {
  getSortBy,
  getWorkOrderBackendSorters,
  nativeSortTypeToCommon,
  workOrderSorters,
} from "#/workorders/shared/data/list/workOrderSorting";

const { None, Low, High } = IWorkOrderPriority;

const make = (seqId: number, changes: object = {}) => ({
  seqId,
  priority: None,
  createdAt: `2026-01-0${seqId}`,
  updatedAt: "2026-02-01T10:00:00.000Z",
  ...changes,
});
const due = (date: string) => ({ dueDate: { date, isFullDay: true } });

const workOrders = [
  make(1, { priority: High, ...due("2026-03-02") }),
  make(2, { updatedAt: "2026-02-02", lastMessageSentAt: "2026-02-01", isUnreadForSorting: true }),
  make(3, { priority: Low, lastMessageSentAt: "2026-02-03", ...due("2026-03-01") }),
  make(4, { priority: Low }),
  make(5, { priority: Low }),
];

const sort = (stored: unknown, order: "standard" | "unreadsFirst" = "standard") =>
  workOrderSorters[nativeSortTypeToCommon(getSortBy(stored))][order](workOrders).map(({ seqId }) => seqId);

test.each([
  ["nothing stored: the most important first, then the last updated", undefined, [1, 3, 5, 4, 2]],
  ["another version's value", "DUE", [1, 3, 5, 4, 2]],
  ["lowest priority", WorkOrderSortType.PriorityAsc, [2, 3, 5, 4, 1]],
  ["newest", WorkOrderSortType.CreatedDesc, [5, 4, 3, 2, 1]],
  ["oldest", WorkOrderSortType.CreatedAsc, [1, 2, 3, 4, 5]],
  ["earliest due date, those without one last", WorkOrderSortType.DueAsc, [3, 1, 2, 5, 4]],
  ["latest due date, those without one last", WorkOrderSortType.DueDesc, [1, 3, 2, 5, 4]],
  ["a new comment counts as an update", WorkOrderSortType.LastUpdatedDesc, [3, 2, 5, 4, 1]],
])("the device sorts by %s", (_, stored, expected) => {
  expect(sort(stored)).toEqual(expected);
});

test("unread work orders come before more important ones where the person wants it", () => {
  expect(sort(undefined, "unreadsFirst")).toEqual([2, 1, 3, 5, 4]);
});

test.each([
  [WorkOrderSortType.PriorityDesc, false, "MY_INBOX DESC, PRIORITY DESC, UPDATED_AT DESC, ID DESC"],
  [WorkOrderSortType.DueAsc, false, "MY_INBOX DESC, DUE_DATE ASC, UPDATED_AT DESC, ID DESC"],
  [WorkOrderSortType.CreatedAsc, true, "MY_INBOX DESC, UNREAD DESC, CREATED_AT ASC, ID ASC"],
  [WorkOrderSortType.LastUpdatedDesc, false, "MY_INBOX DESC, UPDATED_AT DESC, ID DESC"],
])("the service sorts %s with unread ones first: %s", (sortType, unreadsFirst, expected) => {
  const sorters = getWorkOrderBackendSorters(unreadsFirst, nativeSortTypeToCommon(sortType));
  expect(sorters.map(({ column, direction }) => `${column} ${direction}`).join(", ")).toBe(expected);
});
