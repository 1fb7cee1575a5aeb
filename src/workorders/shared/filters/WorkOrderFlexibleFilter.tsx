import { useEntityLabels } from "#/i18n/entityLabels";
import { ALL, type FilterSelection, type Selection } from "#/workorders/shared/filters/filterSelections";
import { EntityFilterRow } from "#/workorders/shared/filters/rows/EntityFilterRow";
import { FilterPickerRow } from "#/workorders/shared/filters/rows/FilterPickerRow";
import {
  areNodesSimple,
  getNodesFromSelection,
  getSelectionFromNodes,
} from "#/workorders/shared/filters/nodeSelections";
import type { WorkOrderListFilters } from "#/workorders/list/WorkOrderListFilters";

type Nodes = NonNullable<WorkOrderListFilters["assetNodes"]>;

interface Props {
  componentId: string;
  kind: "asset" | "location";
  /** Without what lies below them: from other clients, and from earlier versions. */
  selection?: Selection;
  nodes?: Nodes;
  onChange: (changes: FilterSelection) => void;
}

/** Filters by a tree of assets or locations. Conditions that only other clients can edit are just counted. */
export function WorkOrderFlexibleFilter({ componentId, kind, selection = ALL, nodes = [], onChange }: Props) {
  const labels = useEntityLabels();
  if (areNodesSimple(nodes)) {
    return (
      <EntityFilterRow
        componentId={componentId}
        kind={kind}
        selection={selection.all ? getSelectionFromNodes(nodes) : selection}
        onChange={(changed) => onChange({ [kind]: ALL, [`${kind}Nodes`]: getNodesFromSelection(changed) })}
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
