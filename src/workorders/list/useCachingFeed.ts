import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { cachePushedWorkOrder } from "#/offline/shared/cachePushedWorkOrder";
import { useOfflineIncrementalCache } from "#/offline/shared/useOfflineIncrementalCache";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { WorkOrderCalendarMeInfoQueryDocument } from "#/workorders/list/WorkOrderCalendarMeInfoQuery.generated";
import { WorkOrderUpsertedCalendarSubscriptionDocument } from "#/workorders/list/WorkOrderUpsertedCalendarSubscription.generated";

const NAME = "workOrderCalendarSubscription";

/** Keeps the person's work orders on the device up to date. Whoever works from the overview never opens their list. */
export function useCachingFeed(): void {
  const organizationId = useAuthUserRole().organization?.id;
  const { isCachingIncrementally, shouldIncrementalCacheWorkOrder } = useOfflineIncrementalCache();
  const { data } = useZLQuery(WorkOrderCalendarMeInfoQueryDocument, {}, { canWait: true });
  useLiveEvents(
    NAME,
    WorkOrderUpsertedCalendarSubscriptionDocument,
    isCachingIncrementally && organizationId ? { organizationId } : undefined,
    ({ workOrderUpserted }) => {
      const workOrder = workOrderUpserted?.workOrder;
      if (!workOrder || !organizationId) return;
      if (shouldIncrementalCacheWorkOrder({ workOrder, authUserTeams: data?.me?.teams }))
        void cachePushedWorkOrder(NAME, organizationId, workOrder);
    },
    // The event brings only the ids of people and teams: in the cache they would make rows incomplete.
    "no-cache",
  );
}
