import { type ReactNode, useEffect, useMemo } from "react";
import { useDispatch } from "react-redux";
import { appActions } from "#/data/appActions";
import { makeSubscription } from "#/data/graphql/makeSubscription";
import { onMissedChanges } from "#/data/graphql/late/missedChanges";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { updateSettingsOrganizationsUnreads } from "#/data/store/settings";
import { onNavigationEvent } from "#/platform/navigation/events";
import { OrganizationUpdatedSubscriptionDocument } from "#/session/OrganizationUpdatedSubscription.generated";
import { getUnreads, UserUnreadsContext } from "#/session/unreads";
import {
  type IUserUnreadsQueryVariables,
  UserUnreadsQueryDocument,
} from "#/session/UserUnreadsQuery.generated";
import { useWorkstationModeIsActive } from "#/session/workstationMode";

/** Stays live while it is mounted: the service pushes changes, and what it may have missed is asked anew. */
function useUserUnreadsQuery(variables: IUserUnreadsQueryVariables) {
  const query = useZLQuery(UserUnreadsQueryDocument, { variables }, { canWait: true });
  const { subscribeToMore, refetch, error } = query;
  const { getPendingRequestCount, getUnreadRequestCount } = variables;

  useEffect(
    () =>
      makeSubscription("userUnreadsSubscription", () =>
        subscribeToMore({
          document: OrganizationUpdatedSubscriptionDocument,
          variables: { getPendingRequestCount, getUnreadRequestCount },
        }),
      ),
    [subscribeToMore, getPendingRequestCount, getUnreadRequestCount],
  );
  useEffect(() => onMissedChanges(() => void refetch()), [refetch]);
  useEffect(() => {
    if (!error) return undefined;
    // Nobody sees that it has failed, or could repeat it: the next screen that they open does.
    return onNavigationEvent("componentDidAppear", () => void refetch());
  }, [error, refetch]);
  return query;
}

interface Props {
  getPendingRequestCount: boolean;
  getUnreadRequestCount: boolean;
  children: ReactNode;
}

/** Provides the unread counts, and shows them on the tabs and to screens outside. */
export function UserUnreadsProvider({ getPendingRequestCount, getUnreadRequestCount, children }: Props) {
  const { data } = useUserUnreadsQuery({ getPendingRequestCount, getUnreadRequestCount });
  const dispatch = useDispatch();
  const isWorkstationMode = useWorkstationModeIsActive();
  const me = data?.me;
  // Memoized for its identity: for another record the effect runs, and all readers render.
  const unreads = useMemo(() => getUnreads(me), [me]);

  useEffect(() => {
    // Until there is an answer, the badges of the last one stay.
    if (!me) return;
    appActions.showUnreadBadges(unreads, { hasPendingRequests: getPendingRequestCount, isWorkstationMode });
    dispatch(updateSettingsOrganizationsUnreads(unreads));
  }, [dispatch, getPendingRequestCount, isWorkstationMode, me, unreads]);

  return <UserUnreadsContext value={unreads}>{children}</UserUnreadsContext>;
}
