import { use } from "react";
import { StyleSheet, View } from "react-native";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { getWorkRequestDetails, getWorkRequestList } from "#/layouts/workRequests";
import { navigation } from "#/platform/navigation/navigation";
import { UserUnreadsContext } from "#/session/unreads";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { WorkOrderInboxImage } from "#/ui/illustrations/WorkOrderInboxImage";
import { WorkOrdersAllDoneImage } from "#/ui/illustrations/WorkOrdersAllDoneImage";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import type { useWorkOrderFilters } from "#/workorders/list/filters/useWorkOrderFilters";
import type { IPendingWorkRequestListQuery } from "#/workorders/list/PendingWorkRequestListQuery.generated";
import { useCreateIntroduction } from "#/workorders/list/useCreateIntroduction";
import { useDoneListSeen } from "#/workorders/list/useDoneListSeen";
import { useWorkOrderSections } from "#/workorders/list/useWorkOrderSections";
import type { WorkOrdersProps } from "#/workorders/list/WorkOrdersContainer";
import { WorkOrderSectionList } from "#/workorders/list/WorkOrderSectionList";
import type { WorkOrderOfList } from "#/workorders/list/workOrderSections";

interface Props extends WorkOrdersProps {
  listState: ReturnType<typeof useWorkOrderFilters>;
  todoWorkOrders: readonly WorkOrderOfList[];
  doneWorkOrders: readonly WorkOrderOfList[];
  requests?: NonNullable<IPendingWorkRequestListQuery["me"]>["organization"];
  currentUserId: number;
  currentUserTeams: readonly { id: number }[];
  /** Up to when the person has seen the done list. */
  lastDoneRead?: string | null;
  organizationId: number;
  organizationName: string;
  isUserActionResultPending: boolean;
  /** Absent where there is no further page. */
  onFetchMoreTodo?: FetchMore;
  onFetchMoreDone?: FetchMore;
  onRefetch: () => Promise<unknown>;
}

export function WorkOrdersContainerInternal({
  componentId,
  listState,
  todoWorkOrders,
  doneWorkOrders,
  requests,
  currentUserId,
  currentUserTeams,
  lastDoneRead,
  organizationId,
  organizationName,
  isUserActionResultPending,
  onFetchMoreTodo,
  onFetchMoreDone,
  onRefetch,
  onCreateWorkOrder,
}: Props) {
  const { t } = useTranslation();
  const unreads = use(UserUnreadsContext);
  const { view = "LIST_TO_DO", filters, query = "", updateView } = listState;
  const isDoneTab = view === "LIST_DONE";
  const workOrders = isDoneTab ? doneWorkOrders : todoWorkOrders;
  const onFetchMore = isDoneTab ? onFetchMoreDone : onFetchMoreTodo;
  const isFiltering = Object.keys(filters).length > 0 || query.trim() !== "";
  const hasRequests = !isDoneTab && !!requests?.pendingRequests?.data.length;
  const isEmpty =
    !isUserActionResultPending && !isFiltering && workOrders.length === 0 && !onFetchMore && !hasRequests;

  useDoneListSeen({ isDoneTab, organizationId, doneWorkOrders, lastDoneRead });
  const sections = useWorkOrderSections({
    workOrders,
    onFetchMore,
    requests,
    listState,
    userId: currentUserId,
    userTeams: currentUserTeams,
    isUserActionResultPending,
    onSeeAllRequests: () => navigation.push(componentId, getWorkRequestList()),
  });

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
        showBottomBorder
        currentTabIndex={isDoneTab ? 1 : 0}
        onTabChange={(index) => updateView(index === 0 ? "LIST_TO_DO" : "LIST_DONE")}
      />
      {isEmpty ? (
        <NoWorkOrdersYet
          componentId={componentId}
          isDoneTab={isDoneTab}
          hasDone={doneWorkOrders.length > 0}
          organizationName={organizationName}
          onRefetch={onRefetch}
          onCreateWorkOrder={onCreateWorkOrder}
        />
      ) : (
        <FloatingCreateButton onPress={onCreateWorkOrder}>
          <WorkOrderSectionList
            key={view}
            workOrders={sections}
            isUserActionResultPending={isUserActionResultPending}
            footer={<FloatingCreateButton.BottomSpacer />}
            onNavigateToWorkOrderDetails={(id) => navigation.push(componentId, getWorkOrderDetails(id))}
            onNavigateToWorkRequestDetails={(id) => navigation.push(componentId, getWorkRequestDetails(id))}
            onRefresh={onRefetch}
          />
        </FloatingCreateButton>
      )}
    </View>
  );
}

interface EmptyProps extends WorkOrdersProps, Pick<Props, "organizationName" | "onRefetch"> {
  isDoneTab: boolean;
  /** Whoever has done work orders knows what they are. */
  hasDone: boolean;
}

function NoWorkOrdersYet({
  componentId,
  isDoneTab,
  hasDone,
  organizationName,
  onRefetch,
  onCreateWorkOrder,
}: EmptyProps) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const { onCreateFirst, onLearnMore } = useCreateIntroduction({
    componentId,
    organizationName,
    onCreateWorkOrder,
  });
  if (isDoneTab)
    return (
      <EmptyListIntro
        icon={WorkOrdersAllDoneImage}
        title={t("work-orders-list::emptyCompletedWorkOrder", labels)}
        subtext={t("work-orders-list::emptyCompletedWorkOrderSubtext", labels)}
        onRefetch={onRefetch}
      />
    );
  return (
    <EmptyListIntro
      icon={WorkOrderInboxImage}
      title={t("work-orders-list::emptyOpenWorkOrderTitle")}
      subtext={t("work-orders-list::emptyOpenWorkOrderSubtext", { ...labels, organizationName })}
      onRefetch={onRefetch}
      {...(onCreateWorkOrder && {
        callToAction: t("workOrders::actions.newWorkOrder", labels),
        onAction: hasDone ? onCreateWorkOrder : onCreateFirst,
        onLearnMore,
      })}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
