import { useMemo } from "react";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import { nativeSortTypeToCommon, workOrderSorters } from "#/workorders/shared/list/workOrderSorting";

interface Lists {
  todo: readonly WorkOrderOfList[];
  done: readonly WorkOrderOfList[];
}

type ListState = Pick<ReturnType<typeof useWorkOrderFilters>, "sortBy" | "showUnreadsFirst">;

/** Done ones stay in the service's order, whatever is chosen for the others: further pages only lengthen them. */
export function useSortedWorkOrders({ todo, done }: Lists, { sortBy, showUnreadsFirst }: ListState): Lists {
  const sortTodo =
    workOrderSorters[nativeSortTypeToCommon(sortBy)][showUnreadsFirst ? "unreadsFirst" : "standard"];
  // Sorted once, not with every letter of a search or a change of the tab.
  return { todo: useMemo(() => sortTodo(todo), [sortTodo, todo]), done };
}
