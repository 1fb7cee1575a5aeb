import { useEffect } from "react";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { WorkRequestDetailsQueryDocument } from "#/requests/details/WorkRequestDetailsQuery.generated";
import { WorkRequestUpdatedSubscriptionDocument } from "#/requests/details/WorkRequestUpdatedSubscription.generated";

/** Subscribes to changes of the request while it is mounted. */
export function useWorkRequestDetailsQuery({ id }: { id: number }) {
  const query = useZLQuery(WorkRequestDetailsQueryDocument, {
    variables: { id },
  });
  const { subscribeToMore } = query;
  useEffect(
    () =>
      makeSubscription("workRequestDetailsSubscription", () =>
        subscribeToMore({ document: WorkRequestUpdatedSubscriptionDocument, variables: { id } }),
      ),
    [id, subscribeToMore],
  );
  return query;
}
