import { useEffect, useEffectEvent } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { cachePushedWorkOrder } from "#/offline/shared/cachePushedWorkOrder";
import {
  type PushedWorkOrder,
  useOfflineIncrementalCache,
} from "#/offline/shared/useOfflineIncrementalCache";
import { WorkOrderCalendarMeInfoQueryDocument } from "#/workorders/list/calendar/WorkOrderCalendarMeInfoQuery.generated";
import { WorkOrderUpsertedCalendarSubscriptionDocument } from "#/workorders/list/calendar/WorkOrderUpsertedCalendarSubscription.generated";

const NAME = "workOrderCalendarSubscription";

/** Keeps the work orders on the device up to date while the calendar is shown. Otherwise the list does. */
export function useCalendarCachingFeed(organizationId: number | undefined): void {
  const { isCachingIncrementally, shouldIncrementalCacheWorkOrder } = useOfflineIncrementalCache();
  const { client, data } = useZLQuery(WorkOrderCalendarMeInfoQueryDocument);

  const hear = useEffectEvent((workOrder: PushedWorkOrder) => {
    if (organizationId && shouldIncrementalCacheWorkOrder({ workOrder, authUserTeams: data?.me?.teams }))
      void cachePushedWorkOrder(NAME, organizationId, workOrder);
  });
  useEffect(() => {
    if (!isCachingIncrementally || organizationId === undefined) return undefined;
    return makeSubscription(NAME, () => {
      const events = client.subscribe({
        query: WorkOrderUpsertedCalendarSubscriptionDocument,
        variables: { organizationId },
        // The event brings only the ids of people and teams: in the cache they would make rows incomplete.
        fetchPolicy: "no-cache",
      });
      const subscription = events.subscribe((event) => {
        const workOrder = event.data?.workOrderUpserted?.workOrder;
        if (workOrder) hear(workOrder);
      });
      return () => subscription.unsubscribe();
    });
  }, [client, isCachingIncrementally, organizationId]);
}
