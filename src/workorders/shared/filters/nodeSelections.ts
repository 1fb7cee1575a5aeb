/*
 * Translates between a Selection and the node conditions of the list filters. An "in" with no
 * values stands for none and an empty list of conditions for all, and both directions keep to
 * that.
 */
import { ALL, makeSelection, NONE, type Selection } from "#/workorders/shared/filters/filterSelections";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

type Nodes = NonNullable<WorkOrderListFilters["assetNodes"]>;

/** Whether this client can edit the conditions: others can make more complex ones. */
export const areNodesSimple = (nodes: Nodes): boolean =>
  nodes.every(({ op, key, parent, list }) => op === "in" && key === "id" && !parent && !list);

export function getSelectionFromNodes(nodes: Nodes): Selection {
  const chosen = nodes.filter(({ op }) => op === "in").map(({ values }) => values);
  // Tested before the ids are gathered: an empty list adds no id, and would otherwise end up as
  // ALL.
  if (chosen.some((values) => Array.isArray(values) && values.length === 0)) return NONE;
  const ids = chosen.flatMap((values) => (Array.isArray(values) ? values.map(String) : []));
  return ids.length > 0 ? makeSelection(ids) : ALL;
}

/** "All" needs no condition. */
export const getNodesFromSelection = (selection: Selection): Nodes =>
  selection.all
    ? []
    : [{ op: "in", key: "id", values: selection.none ? [] : Object.keys(selection).map(Number) }];
