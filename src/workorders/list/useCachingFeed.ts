import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { cachePushedWorkOrder } from "#/offline/shared/cachePushedWorkOrder";
import { useOfflineIncrementalCache } from "#/offline/shared/useOfflineIncrementalCache";
import { WorkOrderCalendarMeInfoQueryDocument } from "#/workorders/list/WorkOrderCalendarMeInfoQuery.generated";
import { WorkOrderUpsertedCalendarSubscriptionDocument } from "#/workorders/list/WorkOrderUpsertedCalendarSubscription.generated";

const NAME = "workOrderCalendarSubscription";

/** Keeps the person's work orders on the device up to date. Whoever works from the overview never opens their list. */
export function useCachingFeed(): void {
  const choice = useOfflineIncrementalCache();
  const { data } = useZLQuery(WorkOrderCalendarMeInfoQueryDocument, {}, { canWait: true });
  useLiveEvents(
    NAME,
    WorkOrderUpsertedCalendarSubscriptionDocument,
    choice && { organizationId: choice.organizationId },
    ({ workOrderUpserted }) => {
      const workOrder = workOrderUpserted?.workOrder;
      if (workOrder && choice) void cachePushedWorkOrder(NAME, choice, workOrder, data?.me?.teams);
    },
    // The event brings only the ids of people and teams: in the cache they would make rows incomplete.
    "no-cache",
  );
}
