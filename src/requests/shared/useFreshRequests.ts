import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { WorkRequestUpsertedSubscriptionDocument } from "#/requests/shared/WorkRequestUpsertedSubscription.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useRefreshAfterChanges } from "#/ui/query/useRefreshAfterChanges";

/**
 * Asks for a list of requests again whenever somebody has changed one: only the service knows where in the list it
 * belongs, and how many there are.
 */
export function useFreshRequests(
  componentId: string,
  refetch: () => Promise<unknown>,
  { skip = false } = {},
): void {
  const { organization } = useAuthUserRole();
  const askSoon = useRefreshAfterChanges(componentId, () => {
    // The query itself reports the failure.
    if (!skip) refetch().catch(() => {});
  });
  const variables = organization && !skip ? { organizationId: organization.id } : undefined;
  useLiveEvents("workRequestListSubscription", WorkRequestUpsertedSubscriptionDocument, variables, askSoon);
}
