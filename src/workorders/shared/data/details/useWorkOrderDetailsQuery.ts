import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useEffect } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type IWorkOrderDetailsQuery,
  WorkOrderDetailsDocument,
} from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { WorkOrderFormFilledSubscriptionDocument } from "#/workorders/shared/data/details/WorkOrderFormFilledSubscription.generated";
import { WorkOrderFormUpdatedSubscriptionDocument } from "#/workorders/shared/data/details/WorkOrderFormUpdatedSubscription.generated";
import { WorkOrderUpdatedSubscriptionDocument } from "#/workorders/shared/data/details/WorkOrderUpdatedSubscription.generated";

/** Everything about one work order, its procedure included. */
export type DetailedWorkOrder = NonNullable<IWorkOrderDetailsQuery["workOrder"]>;

export interface WorkOrderDetailsOptions {
  fetchPolicy?: WatchQueryFetchPolicy;
  skip?: boolean;
}

/** Loads a work order, and follows what others do to it, to its procedure and to the procedure's rows. */
export function useWorkOrderDetailsQuery({ id }: { id: number }, options?: WorkOrderDetailsOptions) {
  const query = useZLQuery(WorkOrderDetailsDocument, {
    ...options,
    variables: { id },
  });
  const { subscribeToMore } = query;

  // Not only once there is an answer: what others do between the two would be missed.
  useEffect(() => {
    const stops = [
      makeSubscription("workOrderDetailsSubscription", () =>
        subscribeToMore({ document: WorkOrderUpdatedSubscriptionDocument, variables: { id } }),
      ),
      makeSubscription("workOrderFormUpdatedSubscription", () =>
        subscribeToMore({ document: WorkOrderFormUpdatedSubscriptionDocument, variables: { id } }),
      ),
      makeSubscription("workOrderFormFilledSubscription", () =>
        subscribeToMore({
          document: WorkOrderFormFilledSubscriptionDocument,
          variables: { workOrderId: id },
        }),
      ),
    ];
    return () => stops.forEach((stop) => stop());
  }, [id, subscribeToMore]);

  return query;
}
