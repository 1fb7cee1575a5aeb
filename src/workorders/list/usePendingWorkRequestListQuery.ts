import { useEffect } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkRequestStatus } from "#/data/schema.generated";
import type { IRequesterWorkRequestListWorkRequestFragment } from "#/requests/shared/RequesterWorkRequestListWorkRequest.generated";
import { WorkRequestUpsertedSubscriptionDocument } from "#/requests/shared/WorkRequestUpsertedSubscription.generated";
import {
  type IPendingWorkRequestListQuery,
  PendingWorkRequestListQueryDocument,
} from "#/workorders/list/PendingWorkRequestListQuery.generated";

/** The list after a request was created or changed; undefined if it stays as it is. */
export function withUpsertedRequest(
  { me }: IPendingWorkRequestListQuery,
  workRequest: IRequesterWorkRequestListWorkRequestFragment,
): IPendingWorkRequestListQuery | undefined {
  if (!me?.organization?.pendingRequests) return undefined;
  const { organization } = me;
  const { pendingRequests } = me.organization;
  const isPending = workRequest.requestStatus === IWorkRequestStatus.Pending && !workRequest.deletedAt;
  const isListed = pendingRequests.data.some(({ id }) => id === workRequest.id);
  // A listed request that is still pending updates by itself.
  if (isPending ? isListed || !workRequest.unreadForMe : !isListed) return undefined;
  const data = isPending
    ? [workRequest, ...pendingRequests.data]
    : pendingRequests.data.filter(({ id }) => id !== workRequest.id);
  // Of the requests that aren't listed only the number is known.
  const pendingRequestsCount = pendingRequests.hasMore
    ? organization.pendingRequestsCount - (isPending ? 0 : 1)
    : data.length;
  const changes = { pendingRequestsCount, pendingRequests: { ...pendingRequests, data } };
  return { me: { ...me, organization: { ...organization, ...changes } } };
}

/** As many as the query asks for. */
const LISTED_REQUESTS = 5;

/** The requests that wait for somebody's decision. They are kept up to date while the hook is mounted. */
export function usePendingWorkRequestListQuery({ skip }: { skip: boolean }) {
  const query = useZLQuery(PendingWorkRequestListQueryDocument, { skip });
  const { subscribeToMore, refetch } = query;
  const organizationId = query.data?.me?.organization?.id;

  useEffect(() => {
    if (organizationId === undefined) return undefined;
    return makeSubscription("pendingWorkRequestListSubscription", () =>
      subscribeToMore({
        document: WorkRequestUpsertedSubscriptionDocument,
        variables: { organizationId },
        updateQuery: (_, { subscriptionData, previousData, complete }) => {
          const workRequest = subscriptionData.data.workRequestUpserted?.workRequest;
          return workRequest && complete ? withUpsertedRequest(previousData, workRequest) : undefined;
        },
      }),
    );
  }, [organizationId, subscribeToMore]);

  // When a listed request has been decided, the next one takes its place.
  const page = query.data?.me?.organization?.pendingRequests;
  const freePlaces = page?.hasMore ? LISTED_REQUESTS - page.data.length : 0;
  useEffect(() => {
    // The query itself reports the failure.
    if (freePlaces > 0) refetch().catch(() => {});
  }, [freePlaces, refetch]);

  return query;
}
