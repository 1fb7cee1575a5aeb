import {
  ISortDirection,
  IWorkOrderPriority,
  IWorkOrderSortableColumn,
  type IWorkOrderQuerySorter,
} from "#/data/schema.generated";
import { DEFAULT_WORK_ORDER_LIST_SORT_BY, WorkOrderSortType } from "#/data/store/workOrderList";
import type { IWorkOrderListItemFragment } from "#/workorders/shared/rows/WorkOrderListItem.generated";

/** Its numbers differ from those of the stored `WorkOrderSortType`. */
export enum WorkOrderCommonSortType {
  CreatedAsc = 0,
  CreatedDesc = 1,
  DueAsc = 2,
  DueDesc = 3,
  UpdatedAsc = 4,
  UpdatedDesc = 5,
  PriorityAsc = 6,
  PriorityDesc = 7,
}

type Sortable = Pick<
  IWorkOrderListItemFragment,
  "seqId" | "priority" | "createdAt" | "updatedAt" | "lastMessageSentAt" | "dueDate"
> & { isUnreadForSorting?: boolean };

const commonTypes = {
  [WorkOrderSortType.CreatedDesc]: WorkOrderCommonSortType.CreatedDesc,
  [WorkOrderSortType.CreatedAsc]: WorkOrderCommonSortType.CreatedAsc,
  [WorkOrderSortType.DueAsc]: WorkOrderCommonSortType.DueAsc,
  [WorkOrderSortType.DueDesc]: WorkOrderCommonSortType.DueDesc,
  [WorkOrderSortType.LastUpdatedDesc]: WorkOrderCommonSortType.UpdatedDesc,
  [WorkOrderSortType.LastUpdatedAsc]: WorkOrderCommonSortType.UpdatedAsc,
  [WorkOrderSortType.PriorityAsc]: WorkOrderCommonSortType.PriorityAsc,
  [WorkOrderSortType.PriorityDesc]: WorkOrderCommonSortType.PriorityDesc,
};

export const nativeSortTypeToCommon = (sortType: WorkOrderSortType): WorkOrderCommonSortType =>
  commonTypes[sortType];

/** What is stored may come from another version of the app. */
export const getSortBy = (stored: unknown): WorkOrderSortType =>
  typeof stored === "number" && stored in commonTypes ? stored : DEFAULT_WORK_ORDER_LIST_SORT_BY;

/** A new comment counts as an update. */
export const workOrderUpdatedAtGetter = ({
  updatedAt,
  lastMessageSentAt,
}: Pick<Sortable, "updatedAt" | "lastMessageSentAt">): string =>
  lastMessageSentAt && lastMessageSentAt >= updatedAt ? lastMessageSentAt : updatedAt;

const priorityWeights: Record<string, number | undefined> = {
  [IWorkOrderPriority.None]: 0,
  [IWorkOrderPriority.Low]: 1,
  [IWorkOrderPriority.Medium]: 2,
  [IWorkOrderPriority.High]: 3,
};

const priorityGetter = ({ priority }: Pick<Sortable, "priority">): number => priorityWeights[priority] ?? -1;

const compare = (a: string | number, b: string | number) => Number(a > b) - Number(a < b);

/** A way to sort, for the service and for the rows that are on the device. */
function makeSortKind(
  column: IWorkOrderSortableColumn,
  direction: ISortDirection,
  getKey: (workOrder: Sortable) => string | number,
) {
  // Keys are taken once for each work order: lists are long, and sorted anew with every change.
  const makeSorter =
    (unreadsFirst: boolean) =>
    <WorkOrder extends Sortable>(workOrders: readonly WorkOrder[]): WorkOrder[] =>
      workOrders
        .map((workOrder) => ({
          workOrder,
          isUnread: unreadsFirst && !!workOrder.isUnreadForSorting,
          key: getKey(workOrder),
          updatedAt: workOrderUpdatedAtGetter(workOrder),
        }))
        .toSorted(
          (a, b) =>
            Number(b.isUnread) - Number(a.isUnread) ||
            (direction === Asc ? compare(a.key, b.key) : compare(b.key, a.key)) ||
            compare(b.updatedAt, a.updatedAt) ||
            (b.workOrder.seqId ?? 0) - (a.workOrder.seqId ?? 0),
        )
        .map(({ workOrder }) => workOrder);
  return { column, direction, standard: makeSorter(false), unreadsFirst: makeSorter(true) };
}

const { Asc, Desc } = ISortDirection;
const { CreatedAt, DueDate, UpdatedAt, Priority, MyInbox, Unread, Id } = IWorkOrderSortableColumn;

const createdAtGetter = ({ createdAt }: Sortable) => createdAt;
/** Work orders without a due date come last in both directions: ":" sorts after every date, "" before it. */
const makeDueDateGetter = (whenAbsent: ":" | "") => (workOrder: Sortable) =>
  workOrder.dueDate?.date ?? whenAbsent;

export const workOrderSorters = {
  [WorkOrderCommonSortType.CreatedAsc]: makeSortKind(CreatedAt, Asc, createdAtGetter),
  [WorkOrderCommonSortType.CreatedDesc]: makeSortKind(CreatedAt, Desc, createdAtGetter),
  [WorkOrderCommonSortType.DueAsc]: makeSortKind(DueDate, Asc, makeDueDateGetter(":")),
  [WorkOrderCommonSortType.DueDesc]: makeSortKind(DueDate, Desc, makeDueDateGetter("")),
  [WorkOrderCommonSortType.UpdatedAsc]: makeSortKind(UpdatedAt, Asc, workOrderUpdatedAtGetter),
  [WorkOrderCommonSortType.UpdatedDesc]: makeSortKind(UpdatedAt, Desc, workOrderUpdatedAtGetter),
  [WorkOrderCommonSortType.PriorityAsc]: makeSortKind(Priority, Asc, priorityGetter),
  [WorkOrderCommonSortType.PriorityDesc]: makeSortKind(Priority, Desc, priorityGetter),
};

/** The order in which the service gives out the pages of the list. */
export function getWorkOrderBackendSorters(
  unreadsFirst: boolean,
  sortType: WorkOrderCommonSortType,
): IWorkOrderQuerySorter[] {
  const { column, direction } = workOrderSorters[sortType];
  const ties =
    column === CreatedAt || column === UpdatedAt
      ? [{ column: Id, direction }]
      : [
          { column: UpdatedAt, direction: Desc },
          { column: Id, direction: Desc },
        ];
  return [
    { column: MyInbox, direction: Desc },
    ...(unreadsFirst ? [{ column: Unread, direction: Desc }] : []),
    { column, direction },
    ...ties,
  ];
}
