/*
 * Builds, for each filter whose choices are listed on the screen, the options and texts that its
 * picker needs. Fixed choices come from enumerations and presets and are labelled through the
 * translations, while people, teams and vendors come from the loaded entities. The current view
 * decides which statuses can be chosen. The result is keyed by kind of filter.
 */
import { IWorkOrderFormFlagsFailsFilter, IWorkOrderStatus, IWorkOrderType } from "#/data/schema.generated";
import type { WorkOrderListView } from "#/data/store/workOrderList";
import { type EntityLabels, getGenderContextForEntityLabel } from "#/i18n/entityLabels";
import { type I18n, ObjectCount } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { FilterOptionsPickerProps } from "#/workorders/shared/filters/rows/FilterOptionsPicker";
import type { OfferedFilter } from "#/workorders/shared/filters/getSupportedFilters";
import type { FilterEntities } from "#/workorders/shared/filters/useWorkOrderFilterEntities";
import { getDueDateFilters } from "#/workorders/shared/filters/dueDateFilters";
import { getTranslatedWorkOrderStatus, statusList } from "#/workorders/shared/status/statuses";

/**
 * Just the picker's props that depend on the kind of filter; the selection and its handler aren't
 * among them.
 */
type OptionFilter = Pick<
  FilterOptionsPickerProps,
  | "options"
  | "isSingleSelect"
  | "enumerationMax"
  | "allShortName"
  | "allLongName"
  | "noneShortName"
  | "readOnly"
  | "getShortName"
>;

interface Sources {
  i18n: I18n;
  labels: EntityLabels;
  priorityOptions: FilterOptionsPickerProps["options"];
  /**
   * While this is undefined, people, teams and vendors have undefined options rather than an empty
   * list.
   */
  entities: FilterEntities | undefined;
  view: WorkOrderListView;
}

/**
 * The id stays a number here, although a selection later holds it as a text key. People don't use
 * this, as their label is put together by getFullName.
 */
const nameOption = ({ id, name }: { id: number; name: string }) => ({ value: id, label: name });

/** The filters whose choices are listed on the filter screen itself. */
export function getOptionFilters({ i18n, labels, priorityOptions, entities, view }: Sources) {
  const { t } = i18n;
  // Shared by the assignee and the requesters filters, which offer the same people.
  const people = entities?.assignees?.data.map((user) => ({ value: user.id, label: getFullName(user) }));
  // The context carries the grammatical gender of the entity's label, so that a translation of
  // "any" can agree with it.
  const anyOf = (kind: "team" | "vendor") =>
    t("filters.anyEntity", { entity: labels[kind], context: getGenderContextForEntityLabel(i18n, kind) });

  // In the done list the status is fixed, as getListStatuses asks for nothing else there, so it is
  // shown read-only and without options. Done can be chosen in the calendar only; the other views
  // leave it out. Archived vendors stay among the options, marked as deleted. The closing
  // "satisfies" checks the kinds and their props, yet keeps the exact type of each entry for
  // callers.
  return {
    dueDate: { options: getDueDateFilters(i18n), isSingleSelect: true, enumerationMax: 1 },
    workOrderType: {
      options: [
        {
          value: IWorkOrderType.Reactive,
          label: t("workOrders::onlyReactive"),
          shortLabel: t("workOrders::reactive"),
        },
        {
          value: IWorkOrderType.Proactive,
          label: t("workOrders::onlyRepeatable"),
          shortLabel: t("workOrders::repeatable"),
        },
      ],
      isSingleSelect: true,
      enumerationMax: 1,
      allShortName: t("filters.all"),
      allLongName: t("workOrders::allWorkOrders", labels),
    },
    status:
      view === "LIST_DONE"
        ? { readOnly: true, getShortName: () => t("workOrders::status.done", { count: ObjectCount.ONE }) }
        : {
            options: statusList
              .filter((status) => view === "CALENDAR" || status !== IWorkOrderStatus.Done)
              .map((status) => ({ value: status, label: getTranslatedWorkOrderStatus(i18n, status) })),
            enumerationMax: 3,
            allLongName: t("filters.anyStatus"),
          },
    priority: { options: priorityOptions, enumerationMax: 4, allLongName: t("filters.anyPriority") },
    assignee: { options: people, enumerationMax: 3, allLongName: t("filters.anyUser") },
    team: {
      options: entities?.teams2?.data.map(nameOption),
      allLongName: anyOf("team"),
      noneShortName: t("none", { context: getGenderContextForEntityLabel(i18n, "team") }),
    },
    requesters: { options: people, enumerationMax: 1, allLongName: t("filters.anyRequesters") },
    vendor: {
      options: entities?.vendors?.map((vendor) => ({
        ...nameOption(vendor),
        isDeleted: !!vendor.archivedAt,
      })),
      isSingleSelect: true,
      allLongName: anyOf("vendor"),
    },
    formFlagsFails: {
      options: [
        {
          value: IWorkOrderFormFlagsFailsFilter.FlagsOnly,
          label: t("procedures::onlyFlags"),
          shortLabel: t("procedures::flags"),
        },
        {
          value: IWorkOrderFormFlagsFailsFilter.FailsOnly,
          label: t("procedures::onlyFailures"),
          shortLabel: t("procedures::failures"),
        },
        {
          value: IWorkOrderFormFlagsFailsFilter.FlagsOrFails,
          label: t("procedures::flagsOrFailures"),
          shortLabel: t("filters.either"),
        },
        {
          value: IWorkOrderFormFlagsFailsFilter.FlagsAndFails,
          label: t("procedures::flagsAndFailures"),
          shortLabel: t("filters.both"),
        },
      ],
      isSingleSelect: true,
    },
  } satisfies Partial<Record<OfferedFilter, OptionFilter>>;
}
