import { useMemo } from "react";
import type { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import { nativeSortTypeToCommon, workOrderSorters } from "#/workorders/shared/data/list/workOrderSorting";

interface Lists {
  todo: readonly WorkOrderOfList[];
  done: readonly WorkOrderOfList[];
}

type ListState = Pick<ReturnType<typeof useWorkOrderFilters>, "sortBy" | "showUnreadsFirst">;

/** Sorts the to-do list. The done list keeps the service's order, so that further pages are added at its end. */
export function useSortedWorkOrders({ todo, done }: Lists, { sortBy, showUnreadsFirst }: ListState): Lists {
  const sortTodo =
    workOrderSorters[nativeSortTypeToCommon(sortBy)][showUnreadsFirst ? "unreadsFirst" : "standard"];
  // Memoized, so that thousands of rows aren't sorted again with every letter of a search.
  return { todo: useMemo(() => sortTodo(todo), [sortTodo, todo]), done };
}
