import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";
import { WorkOrderUpsertedSubscriptionDocument } from "#/workorders/shared/data/list/WorkOrderUpsertedSubscription.generated";

/** Asks again whenever somebody has changed a work order, for what only the service can filter or count. */
export function useFreshWorkOrders(componentId: string, refetch: () => Promise<unknown>): void {
  const { organization } = useAuthUserRole();
  // The query itself reports the failure.
  const askSoon = useRefreshAfterChanges(componentId, () => void refetch().catch(() => {}));
  const variables = organization ? { organizationId: organization.id } : undefined;
  useLiveEvents("freshWorkOrdersSubscription", WorkOrderUpsertedSubscriptionDocument, variables, askSoon);
}
