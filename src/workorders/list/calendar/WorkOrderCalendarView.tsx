import { isSameDay, startOfMinute } from "date-fns";
import { StyleSheet, View } from "react-native";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import type { IFirstDayOfWeek } from "#/data/schema.generated";
import { formatForWorkOrderCalendar, getValue } from "#/i18n/dates";
import { useTexts } from "#/i18n/entityLabels";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { FlatList } from "#/ui/lists/FlatList";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { Loader } from "#/ui/feedback/Loader";
import { type DayMark, MonthCalendar } from "#/ui/controls/MonthCalendar";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { Colors } from "#/theme/Colors";
import { type CalendarWorkOrder, getMarks } from "#/workorders/list/calendar/calendarEvents";
import { EmptyListRow } from "#/workorders/shared/rows/EmptyListRow";
import { EmptyWorkOrders } from "#/workorders/shared/rows/EmptyWorkOrders";
import { type ListedWorkOrder, WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

interface Props {
  days: ReadonlyMap<string, readonly CalendarWorkOrder[]>;
  selectedDay: Date;
  /** Of the selected day. */
  workOrders: readonly ListedWorkOrder[];
  firstDayOfWeek: IFirstDayOfWeek;
  isFiltering: boolean;
  isSearching: boolean;
  isMonthLoading: boolean;
  /** The month couldn't be loaded: nobody knows whether the day is empty. */
  hasFailed: boolean;
  isDayLoading: boolean;
  onSelectDay: (day: Date) => void;
  onClearFilters: () => void;
  onFetchMore?: () => Promise<unknown>;
  onRefresh: () => Promise<unknown>;
  onGoToWorkOrder: (id: number) => void;
  onCreateWorkOrder?: () => void;
}

export function WorkOrderCalendarView({
  days,
  selectedDay,
  workOrders,
  firstDayOfWeek,
  isFiltering,
  isSearching,
  isMonthLoading,
  hasFailed,
  isDayLoading,
  onSelectDay,
  onClearFilters,
  onFetchMore,
  onRefresh,
  onGoToWorkOrder,
  onCreateWorkOrder,
}: Props) {
  const { t, i18n, labels } = useTexts();

  const minute = useAtThisMoment((now) => startOfMinute(now).getTime());

  function getMark(day: Date): DayMark | undefined {
    const ofDay = days.get(getValue(day));
    if (!ofDay) return undefined;
    const { dots, isOverdue } = getMarks(ofDay, isSameDay(day, selectedDay), new Date(minute));
    const label = [`${ofDay.length} ${labels.fromCount(ofDay.length).workOrder}`];
    if (isOverdue) label.push(t("workOrders::overdue"));
    return { dots, color: isOverdue ? "danger" : undefined, label: label.join(", ") };
  }

  function renderEmptyDay() {
    if (hasFailed) return <EmptyListRow text={defaultError.error} />;
    // Both outlive a restart: the day may well have work.
    if (isFiltering || isSearching) return <EmptyWorkOrders emptyType="FILTER" />;
    return <EmptyListRow text={t("work-orders-list::emptyCalendarText", labels)} />;
  }

  return (
    <View style={styles.screen}>
      {isFiltering && (
        <SectionHeader
          title={t("work-orders-list::showingResult")}
          action={{ type: "INLINE", text: t("actions.clearFilters"), onPress: onClearFilters }}
        />
      )}
      <FloatingCreateButton onPress={onCreateWorkOrder}>
        <FlatList
          style={styles.list}
          data={workOrders}
          // A work order that is due on the day of its creation comes twice.
          keyExtractor={({ id }, index) => `${index}:${id}`}
          renderItem={({ item }) => (
            <WorkOrderListRow workOrder={item} onNavigate={() => onGoToWorkOrder(item.id)} />
          )}
          refreshControl={<AsyncRefreshControl onRefresh={onRefresh} />}
          ListHeaderComponent={
            <>
              <MonthCalendar
                selectedDay={selectedDay}
                firstDayOfWeek={firstDayOfWeek}
                getMark={getMark}
                isLoading={isMonthLoading}
                onDayPress={onSelectDay}
                onMonthChange={onSelectDay}
              />
              <SectionHeader
                title={formatForWorkOrderCalendar(i18n, selectedDay)}
                action={isDayLoading ? { type: "RENDER", node: <Loader size="small" /> } : undefined}
              />
              {!isDayLoading && workOrders.length === 0 && renderEmptyDay()}
            </>
          }
          ListFooterComponent={
            <>
              <LoadMoreFooter hasMore={!!onFetchMore} onFetchMore={onFetchMore} />
              <FloatingCreateButton.BottomSpacer />
            </>
          }
        />
      </FloatingCreateButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flex: 1, backgroundColor: Colors.backgroundDefault },
});
