import { useState } from "react";
import { getValue } from "#/i18n/dates";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { OfflineSyncStatusBanner } from "#/offline/shared/OfflineSyncStatusBanner";
import { navigation } from "#/platform/navigation/navigation";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { type CalendarWorkOrder, groupByDay } from "#/workorders/list/calendar/calendarEvents";
import { useCalendarItemsDetailsQuery } from "#/workorders/list/calendar/useCalendarItemsDetailsQuery";
import { useWorkOrderCalendarQuery } from "#/workorders/list/calendar/useWorkOrderCalendarQuery";
import { WorkOrderCalendarView } from "#/workorders/list/calendar/WorkOrderCalendarView";
import { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import { useExistingValueDebouncer } from "#/workorders/list/useExistingValueDebouncer";
import { useServiceFilters } from "#/workorders/list/useServiceFilters";
import type { WorkOrdersProps } from "#/workorders/list/WorkOrdersContainer";
import { useFreshWorkOrders } from "#/workorders/shared/data/list/useFreshWorkOrders";
import type { ListedWorkOrder } from "#/workorders/shared/rows/WorkOrderListRow";

/** In milliseconds. Whoever leafs through the months only wants to see the last one. */
const LEAFING_DELAY = 300;

const NO_EVENTS: CalendarWorkOrder[] = [];

/** What a row shows until its details are there. */
const NO_DETAILS = { assignees: [], teams: [], isUnreadForMe: false } satisfies Partial<ListedWorkOrder>;

/** The work orders of a month, and those of one of its days. */
export function WorkOrderCalendarContainer({ componentId, onCreateWorkOrder }: WorkOrdersProps) {
  const { filters, query, pageSize, clearFilters, updateQuery } = useWorkOrderFilters();
  const { firstDayOfWeek } = useLocalizationInformation().userLocalizationInfo;
  const [selectedDay, setSelectedDay] = useState(() => new Date());
  const shownMonth = getValue(selectedDay).slice(0, 7);
  const month = useExistingValueDebouncer(shownMonth, LEAFING_DELAY).debouncedValue;
  const { debouncedValue: searchQuery, isDebouncing } = useExistingValueDebouncer(query);
  const serviceFilters = useServiceFilters(filters, searchQuery).filters;

  const { events, loading, ...monthQuery } = useWorkOrderCalendarQuery({
    month: new Date(`${month}-01T00:00`),
    firstDayOfWeek,
    filters: { ...serviceFilters, includeCanceled: true },
  });
  const isMonthLoading = loading || month !== shownMonth;
  const days = groupByDay(events ?? []);
  const dayKey = getValue(selectedDay);
  const workOrders = days.get(dayKey) ?? NO_EVENTS;
  const details = useCalendarItemsDetailsQuery(
    workOrders.map(({ id }) => id),
    dayKey,
    pageSize,
  );
  const error = monthQuery.error ?? details.error;
  const refetch = () => Promise.all([monthQuery.refetch(), details.refetch()]);
  useFreshWorkOrders(componentId, refetch);
  const detailsById = new Map(details.details.map((workOrder) => [workOrder.id, workOrder]));
  const rows = workOrders
    .filter(({ id }) => details.shownIds.has(id))
    .map((workOrder): ListedWorkOrder => ({ ...NO_DETAILS, ...detailsById.get(workOrder.id), ...workOrder }));

  return (
    <StandardQueryHandlerContainer
      componentId={componentId}
      loading={false}
      error={error}
      refetch={refetch}
      supportsOffline
    >
      {() => (
        <>
          <OfflineSyncStatusBanner componentId={componentId} />
          <WorkOrderCalendarView
            days={days}
            selectedDay={selectedDay}
            workOrders={rows}
            firstDayOfWeek={firstDayOfWeek}
            isFiltering={Object.keys(filters).length > 0}
            isSearching={query.trim() !== ""}
            isMonthLoading={isMonthLoading}
            hasFailed={!!error}
            isDayLoading={isMonthLoading || isDebouncing || details.loading}
            onSelectDay={setSelectedDay}
            onClearFilters={() => {
              clearFilters();
              updateQuery("");
            }}
            onFetchMore={details.onFetchMore}
            onRefresh={refetch}
            onGoToWorkOrder={(id) => navigation.push(componentId, getWorkOrderDetails(id))}
            onCreateWorkOrder={onCreateWorkOrder}
          />
        </>
      )}
    </StandardQueryHandlerContainer>
  );
}
