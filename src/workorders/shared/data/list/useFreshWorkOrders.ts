import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";
import { WorkOrderUpsertedSubscriptionDocument } from "#/workorders/shared/data/list/WorkOrderUpsertedSubscription.generated";

/** Asks again whenever somebody has changed a work order, for what only the service can filter or count. */
export function useFreshWorkOrders(name: string, componentId: string, refresh: () => void): void {
  const { organization } = useAuthUserRole();
  const askSoon = useRefreshAfterChanges(componentId, refresh);
  const variables = organization ? { organizationId: organization.id } : undefined;
  useLiveEvents(name, WorkOrderUpsertedSubscriptionDocument, variables, askSoon);
}
