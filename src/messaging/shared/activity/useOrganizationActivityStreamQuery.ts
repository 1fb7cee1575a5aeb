/*
 * Loads the organization's history through Apollo and, for administrators, adds the messages that
 * the service pushes. The query and the subscription meet only in the cache: the event handler
 * writes there and returns nothing to the hook's caller.
 */
import type { DefaultContext } from "@apollo/client";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { ActivityStreamMessageUpsertedSubscriptionDocument } from "#/messaging/shared/activity/ActivityStreamMessageUpsertedSubscription.generated";
import {
  type IOrganizationActivityStreamQueryVariables,
  OrganizationActivityStreamQueryDocument,
} from "#/messaging/shared/activity/OrganizationActivityStreamQuery.generated";
import { appendMessage } from "#/messaging/threads/data/appendMessage";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useAuthUserRole } from "#/session/AuthUserContext";

export const PAGE_SIZE = ZL_PAGINATION_LIMIT.BIG;

const useMore = makeMoreFactory(OrganizationActivityStreamQueryDocument, PAGE_SIZE, { insertOrder: "END" })(
  "me",
  "organization",
  "history",
  "thread",
);

/** What has happened in the organization. Only administrators get further events as they happen. */
export function useOrganizationActivityStreamQuery(
  variables: IOrganizationActivityStreamQueryVariables,
  organizationId: number | null | undefined,
  {
    canWait,
    ...options
  }: {
    skip?: boolean;
    canWait?: boolean;
    notifyOnNetworkStatusChange?: boolean;
    context?: DefaultContext;
  } = {},
) {
  const { isAdmin } = useAuthUserRole();
  // The variables are undefined for anyone but an administrator, and as long as organizationId is
  // null, undefined or 0.
  useLiveEvents(
    "messageUpsertedSubscription",
    ActivityStreamMessageUpsertedSubscriptionDocument,
    isAdmin && organizationId ? { organizationId } : undefined,
    (event, cache) => {
      const message = event.activityStreamMessageUpserted?.message;
      // An event may come without a message. The id is needed as well, since it names the cached
      // organization whose history grows.
      if (message && organizationId)
        appendMessage(cache, { __typename: "Organization", id: organizationId, field: "history" }, message);
    },
  );
  // canWait is split off from the options because useZLQuery takes it in a separate argument. As
  // variables follows the spread, nothing in options can replace it.
  return useMore(useZLQuery(OrganizationActivityStreamQueryDocument, { ...options, variables }, { canWait }));
}
