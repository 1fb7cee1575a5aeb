import { useMemo } from "react";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import {
  nativeSortTypeToCommon,
  WorkOrderCommonSortType,
  workOrderSorters,
} from "#/workorders/shared/workOrderSorting";

interface Lists {
  todo: readonly WorkOrderOfList[];
  done: readonly WorkOrderOfList[];
}

type ListState = Pick<ReturnType<typeof useWorkOrderFilters>, "sortBy" | "showUnreadsFirst">;

/** Done ones are in the order in which they were done, whatever is chosen for the others. */
export function useSortedWorkOrders({ todo, done }: Lists, { sortBy, showUnreadsFirst }: ListState): Lists {
  const sortTodo =
    workOrderSorters[nativeSortTypeToCommon(sortBy)][showUnreadsFirst ? "unreadsFirst" : "standard"];
  // Each is sorted once, not with every letter of a search or a change of the tab.
  return {
    todo: useMemo(() => sortTodo(todo), [sortTodo, todo]),
    done: useMemo(() => workOrderSorters[WorkOrderCommonSortType.UpdatedDesc].standard(done), [done]),
  };
}
