import { useMemo } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useFreshRequests } from "#/requests/shared/useFreshRequests";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { nativeSortTypeToCommon, workOrderSorters } from "#/workorders/shared/data/list/workOrderSorting";
import { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import { PendingWorkRequestListQueryDocument } from "#/workorders/list/PendingWorkRequestListQuery.generated";
import { getShownRows, useWorkOrderListQueries } from "#/workorders/list/useWorkOrderListQueries";
import { WorkOrderListMeInfoQueryDocument } from "#/workorders/list/WorkOrderListMeInfoQuery.generated";
import { WorkOrdersContainerInternal } from "#/workorders/list/WorkOrdersContainerInternal";
import { splitByStatus } from "#/workorders/list/workOrderSections";

export interface WorkOrdersProps {
  componentId: string;
  /** Absent where the person may create nothing. */
  onCreateWorkOrder?: () => void;
}

/** The to-do list and the done list. */
export function WorkOrdersContainer({ componentId, onCreateWorkOrder }: WorkOrdersProps) {
  const { user, organization } = useAuthUserRole();
  const listState = useWorkOrderFilters();
  const { pageSize, sortBy, showUnreadsFirst } = listState;
  const mayApprove = isPermissionAllowed(useOrganizationPermissions().workRequests?.approve);
  const queryMe = useZLQuery(WorkOrderListMeInfoQueryDocument);
  const queryRequests = useZLQuery(PendingWorkRequestListQueryDocument, { skip: !mayApprove });
  useFreshRequests(componentId, queryRequests.refetch, { skip: !mayApprove });
  const { queryTodo, queryDone, reloadDone, ...state } = useWorkOrderListQueries(componentId, listState);
  const me = queryMe.data?.me;
  const { todo, done } = splitByStatus(getShownRows(queryTodo), getShownRows(queryDone));
  // The done list keeps the service's order, so that further pages are added at its end.
  const sortTodo =
    workOrderSorters[nativeSortTypeToCommon(sortBy)][showUnreadsFirst ? "unreadsFirst" : "standard"];
  // Memoized, so that thousands of rows aren't sorted again with every letter of a search.
  const sortedTodo = useMemo(() => sortTodo(todo), [sortTodo, todo]);

  // Both lists: opening the other one doesn't ask for it. Another function would make the whole list render again.
  const refetch = useMemoizedCallback(() =>
    Promise.all([queryMe.refetch(), mayApprove && queryRequests.refetch(), queryTodo.reload(), reloadDone()]),
  );
  const { onFetchMore: fetchMoreTodo } = queryTodo;
  const { onFetchMore: fetchMoreDone } = queryDone;
  const onFetchMoreTodo = fetchMoreTodo && (() => fetchMoreTodo(pageSize));
  const onFetchMoreDone = fetchMoreDone && (() => fetchMoreDone(pageSize));
  const requests = mayApprove ? queryRequests.data?.me?.organization : undefined;

  return (
    <StandardQueryHandlerContainer
      componentId={componentId}
      loading={queryTodo.loading}
      error={queryTodo.error}
      refetch={refetch}
      alwaysRefetchOnAppear={false}
      supportsOffline
    >
      {() =>
        queryTodo.data?.me?.organization?.workOrders && (
          <WorkOrdersContainerInternal
            componentId={componentId}
            listState={listState}
            todoWorkOrders={sortedTodo}
            doneWorkOrders={done}
            doneError={queryDone.data?.me?.organization?.workOrders ? undefined : queryDone.error}
            requests={requests}
            lacksRequests={mayApprove && !requests}
            currentUserId={user?.id ?? 0}
            currentUserTeams={me?.teams ?? NO_TEAMS}
            lastDoneRead={me?.organization?.readMarkers?.workOrderDoneReadAt}
            organizationId={organization?.id ?? 0}
            organizationName={organization?.name ?? ""}
            {...state}
            onFetchMoreTodo={onFetchMoreTodo}
            onFetchMoreDone={onFetchMoreDone}
            onCreateWorkOrder={onCreateWorkOrder}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}

const NO_TEAMS: { id: number }[] = [];
