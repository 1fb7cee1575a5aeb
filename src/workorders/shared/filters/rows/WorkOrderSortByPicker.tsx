import { DEFAULT_WORK_ORDER_LIST_SORT_BY, WorkOrderSortType } from "#/data/store/workOrderList";
import { useTranslation } from "#/i18n/i18n";
import { FilterExpandableRow } from "#/workorders/shared/filters/rows/FilterExpandableRow";
import { FilterOptionRow } from "#/workorders/shared/filters/rows/FilterOptionRow";

const {
  CreatedDesc,
  CreatedAsc,
  DueAsc,
  DueDesc,
  LastUpdatedDesc,
  LastUpdatedAsc,
  PriorityDesc,
  PriorityAsc,
} = WorkOrderSortType;

/** What to sort by, each in two directions. A tap on the group chooses its first one. */
const groups = [
  {
    label: "filters.creationDate",
    types: [
      [CreatedDesc, "filters.newestFirst"],
      [CreatedAsc, "filters.oldestFirst"],
    ],
  },
  {
    label: "workOrders::dueDate",
    types: [
      [DueAsc, "filters.earliestFirst"],
      [DueDesc, "filters.latestFirst"],
    ],
  },
  {
    label: "lastUpdated",
    types: [
      [LastUpdatedDesc, "filters.mostRecentFirst"],
      [LastUpdatedAsc, "filters.leastRecentFirst"],
    ],
  },
  {
    label: "workOrders::priorityText",
    types: [
      [PriorityDesc, "filters.highestPriorityFirst"],
      [PriorityAsc, "filters.lowestPriorityFirst"],
    ],
  },
] as const;

interface Props {
  sortBy: WorkOrderSortType;
  readOnly?: boolean;
  onSortChange: (choice: { sortBy: WorkOrderSortType }) => void;
}

export function WorkOrderSortByPicker({ sortBy, readOnly = false, onSortChange }: Props) {
  const { t } = useTranslation();
  const current = groups.find(({ types }) => types.some(([type]) => type === sortBy));

  const renderGroups = () =>
    groups.map((group) => (
      <FilterOptionRow
        key={group.label}
        label={t(group.label)}
        isSelected={group === current}
        type="NONE"
        onPress={() => onSortChange({ sortBy: group.types[0][0] })}
      >
        {group === current &&
          group.types.map(([type, label]) => (
            <FilterOptionRow
              key={type}
              label={t(label)}
              isSelected={type === sortBy}
              type="CHECKMARK"
              indentation="SECONDARY"
              onPress={() => onSortChange({ sortBy: type })}
            />
          ))}
      </FilterOptionRow>
    ));

  return (
    <FilterExpandableRow
      title={t("componentLabels.sortBy")}
      value={current && t(current.label)}
      isDefaultValue={sortBy === DEFAULT_WORK_ORDER_LIST_SORT_BY}
      renderChildren={readOnly ? undefined : renderGroups}
    />
  );
}
