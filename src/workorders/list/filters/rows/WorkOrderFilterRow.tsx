import { equal } from "@wry/equality";
import type { WorkOrderListView } from "#/data/store/workOrderList";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { useWorkOrderPriorityLabels } from "#/i18n/workOrderPriorityLabels";
import { EntityFilterRow } from "#/workorders/list/filters/rows/EntityFilterRow";
import { FilterOptionsPicker } from "#/workorders/list/filters/rows/FilterOptionsPicker";
import { ALL, type FilterSelection } from "#/workorders/list/filters/filterSelections";
import { getOptionFilters } from "#/workorders/list/filters/getOptionFilters";
import type { OfferedFilter } from "#/workorders/list/filters/getSupportedFilters";
import { getWorkOrderFilterLabels } from "#/workorders/list/filters/getWorkOrderFilterLabels";
import type { FilterEntities } from "#/workorders/list/filters/useWorkOrderFilterEntities";
import { WorkOrderCategoriesPicker } from "#/workorders/list/filters/rows/WorkOrderCategoriesPicker";
import { WorkOrderFlexibleFilter } from "#/workorders/list/filters/WorkOrderFlexibleFilter";
import { workOrderFilterInfo } from "#/workorders/shared/filters/filterKinds";

interface Props {
  componentId: string;
  kind: OfferedFilter;
  selection: FilterSelection;
  currentView: WorkOrderListView;
  filterEntities?: FilterEntities;
  /** Receives only the kinds that have changed. */
  onChange: (changes: FilterSelection) => void;
}

/** The row for one kind of filter. */
export function WorkOrderFilterRow({
  componentId,
  kind,
  selection,
  currentView,
  filterEntities,
  onChange,
}: Props) {
  const { i18n } = useTranslation();
  const labels = useEntityLabels();
  const { options: priorityOptions } = useWorkOrderPriorityLabels();

  switch (kind) {
    case "tag":
      return (
        <WorkOrderCategoriesPicker
          havingTags={selection.tag}
          notHavingTags={selection.notTag}
          tags={filterEntities?.tags ?? []}
          onChange={onChange}
        />
      );
    case "asset":
    case "part":
      return (
        <EntityFilterRow
          componentId={componentId}
          kind={kind}
          selection={selection[kind]}
          onChange={(changed) => onChange({ [kind]: changed })}
        />
      );
    case "assetNodes":
    case "locationNodes":
      return (
        <WorkOrderFlexibleFilter
          componentId={componentId}
          kind={kind === "assetNodes" ? "asset" : "location"}
          nodes={selection[kind]}
          onSave={(nodes) => onChange({ [kind]: nodes })}
        />
      );
    default: {
      const { hasAllOption, hasNoneOption } = workOrderFilterInfo[kind];
      const filters = getOptionFilters({
        i18n,
        labels,
        priorityOptions,
        entities: filterEntities,
        view: currentView,
      });
      const filter = filters[kind];
      const selected = selection[kind] ?? ALL;
      return (
        <FilterOptionsPicker
          {...getWorkOrderFilterLabels(i18n, labels)[kind]}
          {...filter}
          hasAllOption={hasAllOption}
          hasNoneOption={hasNoneOption}
          selectedOptions={selected}
          isNotDefaultSelection={"readOnly" in filter || !equal(selected, ALL)}
          onChange={(changed) => onChange({ [kind]: changed })}
        />
      );
    }
  }
}
