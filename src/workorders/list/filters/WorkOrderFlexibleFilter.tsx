import { useEntityLabels } from "#/i18n/entityLabels";
import { EntityFilterRow } from "#/workorders/list/filters/rows/EntityFilterRow";
import { FilterPickerRow } from "#/workorders/list/filters/rows/FilterPickerRow";
import {
  areNodesSimple,
  getNodesFromSelection,
  getSelectionFromNodes,
} from "#/workorders/list/filters/nodeSelections";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

type Nodes = NonNullable<WorkOrderListFilters["assetNodes"]>;

interface Props {
  componentId: string;
  kind: "asset" | "location";
  nodes?: Nodes;
  onSave: (nodes: Nodes) => void;
}

/** Filters by a tree of assets or locations. Conditions that only other clients can edit are just counted. */
export function WorkOrderFlexibleFilter({ componentId, kind, nodes = [], onSave }: Props) {
  const labels = useEntityLabels();
  if (areNodesSimple(nodes)) {
    return (
      <EntityFilterRow
        componentId={componentId}
        kind={kind}
        selection={getSelectionFromNodes(nodes)}
        onChange={(selection) => onSave(getNodesFromSelection(selection))}
      />
    );
  }
  return (
    <FilterPickerRow
      name={labels[kind]}
      isNotDefaultSelection
      readOnly
      getShortName={() => (nodes.length === 1 ? "1 Option" : `${nodes.length} Options`)}
    />
  );
}
