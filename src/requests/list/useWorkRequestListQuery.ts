import { useEffect } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkRequestStatus } from "#/data/schema.generated";
import {
  type IWorkRequestListQuery,
  type IWorkRequestListQueryVariables,
  WorkRequestListQueryDocument,
} from "#/requests/list/WorkRequestListQuery.generated";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { WorkRequestUpsertedSubscriptionDocument } from "#/requests/shared/WorkRequestUpsertedSubscription.generated";

export const openRequestsQueryVariables = {
  statuses: [IWorkRequestStatus.Approved, IWorkRequestStatus.Pending],
};

const useMoreRequests = makeMoreFactory(WorkRequestListQueryDocument, ZL_PAGINATION_LIMIT.NORMAL)(
  "me",
  "organization",
  "workRequests",
);

/**
 * The list with the request on top. Undefined where the list stays as it is: a request that was read isn't news, and
 * one that is listed already changes in the cache by itself.
 */
function withNewRequest(
  { me }: IWorkRequestListQuery,
  workRequest: IRequesterWorkRequestListWorkRequestFragment,
): IWorkRequestListQuery | undefined {
  const page = me?.organization?.workRequests;
  if (!me?.organization || !page || !workRequest.unreadForMe) return undefined;
  if (page.data.some(({ id }) => id === workRequest.id)) return undefined;
  const workRequests = { ...page, data: [workRequest, ...page.data] };
  return { me: { ...me, organization: { ...me.organization, workRequests } } };
}

/** Subscribes to new requests while it is mounted. `statuses` must be the same array in every render. */
export function useWorkRequestListQuery(
  variables: IWorkRequestListQueryVariables & { statuses: IWorkRequestStatus[] },
  organizationId?: number,
) {
  const query = useMoreRequests(useZLQuery(WorkRequestListQueryDocument, { variables }));
  const { subscribeToMore } = query;
  const statuses: IWorkRequestStatus[] = variables.statuses;

  useEffect(() => {
    if (organizationId === undefined) return undefined;
    return makeSubscription("workRequestListSubscription", () =>
      subscribeToMore({
        document: WorkRequestUpsertedSubscriptionDocument,
        variables: { organizationId },
        updateQuery(_, { subscriptionData, previousData, complete }) {
          const workRequest = subscriptionData.data?.workRequestUpserted?.workRequest;
          if (!complete || !workRequest || !statuses.includes(workRequest.requestStatus)) return undefined;
          return withNewRequest(previousData, workRequest);
        },
      }),
    );
  }, [organizationId, statuses, subscribeToMore]);

  return query;
}
