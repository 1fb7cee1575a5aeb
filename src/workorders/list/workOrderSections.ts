import { IWorkOrderStatus } from "#/data/schema.generated";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import type { SectionHeaderAction } from "#/ui/rows/SectionHeader";
import type { IWorkOrderListQuery } from "#/workorders/shared/data/list/WorkOrderListQuery.generated";

type Organization = NonNullable<NonNullable<IWorkOrderListQuery["me"]>["organization"]>;

export type WorkOrderOfList = NonNullable<Organization["workOrders"]>["data"][number];

/** Stands where a section has nothing to show: "OWN" for the person's own work orders, "FILTER" for a search. */
export interface EmptyRow {
  id: "empty";
  emptyType: "OWN" | "FILTER";
}

export type SectionedRow = WorkOrderOfList | IRequesterWorkRequestListWorkRequestFragment | EmptyRow;

export interface WorkOrderSection {
  /** Identifies the section when others come and go above it. */
  key: "requests" | "mine" | "teams" | "others" | "done" | "results";
  title: string;
  /** In place of the number of rows. */
  badge?: number;
  action?: SectionHeaderAction;
  data: readonly SectionedRow[];
  onLoadMore?: FetchMore;
  onLoadMoreText?: string;
}

/**
 * Makes up for what has changed since the lists were fetched: deleted work orders leave them at once, done ones leave the
 * to-do list, and reopened ones come back to it.
 */
export function splitByStatus(todo: readonly WorkOrderOfList[], done: readonly WorkOrderOfList[]) {
  const isDone = ({ status }: WorkOrderOfList) => status === IWorkOrderStatus.Done;
  const isThere = ({ archivedAt }: WorkOrderOfList) => !archivedAt;
  const ids = new Set(todo.map(({ id }) => id));
  const reopened = done.filter((workOrder) => !isDone(workOrder) && !ids.has(workOrder.id));
  return {
    todo: [...reopened, ...todo.filter((workOrder) => !isDone(workOrder))].filter(isThere),
    done: done.filter(isDone).filter(isThere),
  };
}
