import { IWorkRequestStatus } from "#/data/schema.generated";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { getWorkRequestDetails } from "#/layouts/workRequests";
import { useOverviewWorkOrderListQuery } from "#/overview/data/useOverviewWorkOrderListQuery";
import { useOverviewWorkRequestListQuery } from "#/overview/data/useOverviewWorkRequestListQuery";
import { useSelections } from "#/overview/data/useSelections";
import { useUserTeamsQuery } from "#/overview/data/useUserTeamsQuery";
import { StatusSheetFrame, type StatusSheetProps } from "#/overview/sheets/StatusSheetFrame";
import { useFreshRequests } from "#/requests/shared/useFreshRequests";
import { WorkRequestListItem } from "#/requests/shared/WorkRequestListItem";
import { baseUnit } from "#/theme/Dimensions";
import { useFreshWorkOrders } from "#/workorders/shared/data/list/useFreshWorkOrders";
import { WorkOrderListRow } from "#/workorders/shared/rows/WorkOrderListRow";

const compact = { hideThumbnail: true, horizontalPaddingValue: 2 * baseUnit };

/** Lists what a figure or a to-do card counts. */
export function OverviewStatusSheet({ variant, ...props }: StatusSheetProps) {
  if (variant === "pendingRequests") return <PendingRequests {...props} variant={variant} />;
  if (variant === "everythingElse") return <EverythingElse {...props} />;
  return <WorkOrders {...props} variant={variant} />;
}

interface WorkOrdersProps extends StatusSheetProps {
  variant: Exclude<StatusSheetProps["variant"], "pendingRequests">;
  teams?: ReturnType<typeof useUserTeamsQuery>;
}

function WorkOrders({ teams, ...props }: WorkOrdersProps) {
  const selections = useSelections(teams?.data?.me?.teams, props.selectedTeam);
  const lacksTeams = !!teams && !teams.data;
  const query = useOverviewWorkOrderListQuery(selections[props.variant], { skip: lacksTeams });
  useFreshWorkOrders(props.componentId, query.refetch);
  return (
    <StatusSheetFrame
      {...props}
      query={lacksTeams ? teams : query}
      items={query.data?.me?.organization?.workOrders?.data.filter(({ archivedAt }) => !archivedAt) ?? []}
      getDetails={getWorkOrderDetails}
      renderRow={(workOrder, onNavigate) => (
        <WorkOrderListRow
          workOrder={workOrder}
          hideRequestedBy
          hideAssignees
          {...compact}
          onNavigate={onNavigate}
        />
      )}
    />
  );
}

function EverythingElse(props: Omit<StatusSheetProps, "variant">) {
  return <WorkOrders {...props} variant="everythingElse" teams={useUserTeamsQuery()} />;
}

function PendingRequests(props: StatusSheetProps) {
  const query = useOverviewWorkRequestListQuery({ filters: { statuses: [IWorkRequestStatus.Pending] } });
  useFreshRequests(props.componentId, query.refetch);
  return (
    <StatusSheetFrame
      {...props}
      query={query}
      items={query.data?.me?.organization?.workRequests?.data.filter(({ deletedAt }) => !deletedAt) ?? []}
      getDetails={getWorkRequestDetails}
      renderRow={(workRequest, onNavigate) => (
        <WorkRequestListItem workRequest={workRequest} {...compact} onNavigate={onNavigate} />
      )}
    />
  );
}
