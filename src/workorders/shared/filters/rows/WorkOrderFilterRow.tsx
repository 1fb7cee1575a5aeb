/*
 * Picks the row for a kind of filter and feeds it the matching part of the selection. Parts open a
 * picker screen, categories and the two kinds with node conditions have components of their own,
 * and the rest share FilterOptionsPicker with what getOptionFilters returns for them. Changes
 * leave as an object that names just the kinds concerned, so the parent has to merge them into its
 * selection.
 */
import { equal } from "@wry/equality";
import { IWorkOrderStatus } from "#/data/schema.generated";
import type { WorkOrderListView } from "#/data/store/workOrderList";
import { useTexts } from "#/i18n/entityLabels";
import { useWorkOrderPriorityLabels } from "#/i18n/useWorkOrderPriorityLabels";
import { EntityFilterRow } from "#/workorders/shared/filters/rows/EntityFilterRow";
import { FilterOptionsPicker } from "#/workorders/shared/filters/rows/FilterOptionsPicker";
import { ALL, type FilterSelection, makeSelection } from "#/workorders/shared/filters/filterSelections";
import { getOptionFilters } from "#/workorders/shared/filters/getOptionFilters";
import type { OfferedFilter } from "#/workorders/shared/filters/getSupportedFilters";
import { getWorkOrderFilterLabels } from "#/workorders/shared/filters/getWorkOrderFilterLabels";
import type { FilterEntities } from "#/workorders/shared/filters/useWorkOrderFilterEntities";
import { WorkOrderCategoriesPicker } from "#/workorders/shared/filters/rows/WorkOrderCategoriesPicker";
import { WorkOrderFlexibleFilter } from "#/workorders/shared/filters/WorkOrderFlexibleFilter";
import { workOrderFilterInfo } from "#/workorders/shared/filters/filterKinds";

/**
 * Compared by content below, so it matches only when Done is the sole status chosen; Done together
 * with another status is shown as it is.
 */
const DONE = makeSelection([IWorkOrderStatus.Done]);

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
  // Both hooks run for each kind, though the priorities serve only the default branch: called
  // inside the switch, their order would change with kind.
  const { i18n, labels } = useTexts();
  const { options: priorityOptions } = useWorkOrderPriorityLabels();

  switch (kind) {
    // A change can concern "tag" and "notTag" at once, so the picker builds the change object
    // itself. Null tags become undefined, which it takes as not loaded.
    case "tag":
      return (
        <WorkOrderCategoriesPicker
          havingTags={selection.tag}
          notHavingTags={selection.notTag}
          tags={filterEntities?.tags ?? undefined}
          onChange={onChange}
        />
      );
    case "part":
      return (
        <EntityFilterRow
          componentId={componentId}
          kind={kind}
          selection={selection[kind]}
          onChange={(changed) => onChange({ [kind]: changed })}
        />
      );
    // The key of the conditions is made from the kind: "asset" reads "assetNodes".
    case "asset":
    case "location":
      return (
        <WorkOrderFlexibleFilter
          componentId={componentId}
          kind={kind}
          selection={selection[kind]}
          nodes={selection[`${kind}Nodes`]}
          onChange={onChange}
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
      // A kind without a selection counts as unfiltered.
      const chosen = selection[kind] ?? ALL;
      // Chosen in the schedule, it means nothing to the list of open ones.
      const selected =
        kind === "status" && currentView === "LIST_TO_DO" && equal(chosen, DONE) ? ALL : chosen;
      // A filter with a readOnly key is drawn as set whatever its selection, as the presence of
      // the key is tested and not its value.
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
