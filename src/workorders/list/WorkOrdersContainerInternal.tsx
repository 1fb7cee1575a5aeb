import { Activity, type ReactElement, use } from "react";
import { StyleSheet, View } from "react-native";
import { appActions } from "#/data/appActions";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { getWorkRequestDetails, getWorkRequestList } from "#/layouts/workRequests";
import { OfflineSyncStatusBanner } from "#/offline/shared/OfflineSyncStatusBanner";
import { navigation } from "#/platform/navigation/navigation";
import { UserUnreadsContext } from "#/session/unreads";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { WorkOrderInboxImage, WorkOrdersAllDoneImage } from "#/ui/illustrations/workOrderImages";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { QueryErrorView } from "#/ui/query/QueryErrorView";
import type { IPendingWorkRequestListQuery } from "#/workorders/list/PendingWorkRequestListQuery.generated";
import { useCreateIntroduction } from "#/workorders/list/useCreateIntroduction";
import { useDoneListSeen } from "#/workorders/list/useDoneListSeen";
import { useWorkOrderSections } from "#/workorders/list/useWorkOrderSections";
import { WorkOrderListHeader } from "#/workorders/list/WorkOrderListHeader";
import type { WorkOrdersProps } from "#/workorders/list/WorkOrdersContainer";
import { WorkOrderSectionList } from "#/workorders/list/WorkOrderSectionList";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";
import type { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";

interface ListProps extends WorkOrdersProps {
  listState: ReturnType<typeof useWorkOrderFilters>;
  requests?: NonNullable<IPendingWorkRequestListQuery["me"]>["organization"];
  /** The requests that the person may approve couldn't be loaded: some may be waiting. */
  lacksRequests?: boolean;
  currentUserId: number;
  currentUserTeams: readonly { id: number }[];
  organizationName: string;
  isUserActionResultPending: boolean;
}

interface Props extends ListProps {
  todoWorkOrders: readonly WorkOrderOfList[];
  doneWorkOrders: readonly WorkOrderOfList[];
  /** Why the done list couldn't be loaded. */
  doneError?: Error;
  isTodoUnfiltered: boolean;
  isDoneUnfiltered: boolean;
  /** Up to when the person has seen the done list. */
  lastDoneRead?: string | null;
  organizationId: number;
  /** Absent where there is no further page. */
  onFetchMoreTodo?: FetchMore;
  onFetchMoreDone?: FetchMore;
}

export function WorkOrdersContainerInternal({
  todoWorkOrders,
  doneWorkOrders,
  doneError,
  isTodoUnfiltered,
  isDoneUnfiltered,
  lastDoneRead,
  organizationId,
  onFetchMoreTodo,
  onFetchMoreDone,
  requests,
  lacksRequests,
  ...list
}: Props) {
  const { t } = useTranslation();
  const unreads = use(UserUnreadsContext);
  const { view, updateView } = list.listState;
  const isDoneTab = view === "LIST_DONE";
  const hasDone = doneWorkOrders.length > 0;
  // Only for the list in sight: in a hidden one, it would miss what changes in the store, and not catch up when shown.
  const header = <WorkOrderListHeader componentId={list.componentId} todoWorkOrders={todoWorkOrders} />;

  useDoneListSeen({ isDoneTab, organizationId, doneWorkOrders, lastDoneRead });

  return (
    <View style={styles.screen}>
      <TabSwitcher
        tabs={[
          {
            title: t("workOrders::status.toDo"),
            badge: unreads.unreadWorkOrdersCount + unreads.pendingWorkRequestCount,
          },
          {
            title: t("workOrders::status.done", { count: ObjectCount.MULTIPLE }),
            badge: unreads.unreadDoneWorkOrdersCount,
          },
        ]}
        currentTabIndex={isDoneTab ? 1 : 0}
        onTabChange={(index) => updateView(index === 0 ? "LIST_TO_DO" : "LIST_DONE")}
      />
      <OfflineSyncStatusBanner componentId={list.componentId} />
      {/* People switch between the lists all the time: the hidden one is kept ready. */}
      <Activity mode={isDoneTab ? "hidden" : "visible"}>
        <WorkOrderList
          {...list}
          view="LIST_TO_DO"
          workOrders={todoWorkOrders}
          isUnfiltered={isTodoUnfiltered}
          requests={requests}
          lacksRequests={lacksRequests}
          header={isDoneTab ? null : header}
          hasDone={hasDone}
          onFetchMore={onFetchMoreTodo}
        />
      </Activity>
      <Activity mode={isDoneTab ? "visible" : "hidden"}>
        {doneError ? (
          <FailedList error={doneError} />
        ) : (
          <WorkOrderList
            {...list}
            view="LIST_DONE"
            workOrders={doneWorkOrders}
            isUnfiltered={isDoneUnfiltered}
            header={isDoneTab ? header : null}
            hasDone={hasDone}
            onFetchMore={onFetchMoreDone}
          />
        )}
      </Activity>
    </View>
  );
}

function FailedList({ error }: { error: Error }) {
  const [isReloading, reload] = useAsyncRefresh();
  if (isReloading) return <CenteredLoader />;
  return (
    <QueryErrorView
      error={error}
      onRefetch={reload}
      onLogout={() => void appActions.logout("WorkOrdersContainer")}
    />
  );
}

interface WorkOrderListProps extends ListProps {
  view: "LIST_TO_DO" | "LIST_DONE";
  workOrders: readonly WorkOrderOfList[];
  isUnfiltered: boolean;
  header: ReactElement | null;
  /** Whoever has completed work orders before needs no introduction to them. */
  hasDone: boolean;
  onFetchMore?: FetchMore;
}

function WorkOrderList(props: WorkOrderListProps) {
  const { componentId, view, listState, workOrders, requests, isUserActionResultPending } = props;
  const { onFetchMore, onCreateWorkOrder } = props;
  const { filters, sortBy, showUnreadsFirst, query, clearFilters, updateQuery } = listState;
  const sections = useWorkOrderSections(query, {
    view,
    workOrders,
    isUnfiltered: props.isUnfiltered,
    onFetchMore,
    requests,
    filters,
    clearFilters,
    updateQuery,
    userId: props.currentUserId,
    userTeams: props.currentUserTeams,
    isUserActionResultPending,
    onSeeAllRequests: () => navigation.push(componentId, getWorkRequestList()),
  });

  const isFiltering = Object.keys(filters).length > 0 || query.trim() !== "";
  const hasRows = workOrders.length > 0 || !!requests?.pendingRequestsCount || props.lacksRequests;
  if (!isUserActionResultPending && !isFiltering && !hasRows && !onFetchMore)
    return <NoWorkOrdersYet {...props} />;
  const isSearching = sections[0]?.key === "results";
  return (
    <FloatingCreateButton onPress={onCreateWorkOrder}>
      <WorkOrderSectionList
        // Another search, filter or order starts at the top of the list.
        key={JSON.stringify([isSearching, filters, sortBy, showUnreadsFirst])}
        workOrders={sections}
        isUserActionResultPending={isUserActionResultPending}
        header={props.header}
        footer={<FloatingCreateButton.BottomSpacer />}
        onNavigateToWorkOrderDetails={(id) => navigation.push(componentId, getWorkOrderDetails(id))}
        onNavigateToWorkRequestDetails={(id) => navigation.push(componentId, getWorkRequestDetails(id))}
      />
    </FloatingCreateButton>
  );
}

function NoWorkOrdersYet({
  componentId,
  view,
  hasDone,
  organizationName,
  onCreateWorkOrder,
}: WorkOrderListProps) {
  const { t, labels } = useTexts();
  const { onCreateFirst, onLearnMore } = useCreateIntroduction({
    componentId,
    organizationName,
    onCreateWorkOrder,
  });
  if (view === "LIST_DONE")
    return (
      <EmptyListIntro
        icon={WorkOrdersAllDoneImage}
        title={t("work-orders-list::emptyCompletedWorkOrder", labels)}
        subtext={t("work-orders-list::emptyCompletedWorkOrderSubtext", labels)}
      />
    );
  return (
    <EmptyListIntro
      icon={WorkOrderInboxImage}
      title={t("work-orders-list::emptyOpenWorkOrderTitle")}
      subtext={t("work-orders-list::emptyOpenWorkOrderSubtext", { ...labels, organizationName })}
      {...(onCreateWorkOrder && {
        callToAction: t("workOrders::actions.newWorkOrder", labels),
        onAction: hasDone ? onCreateWorkOrder : onCreateFirst,
        onLearnMore,
      })}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
