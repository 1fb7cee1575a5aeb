import type { ApolloCache } from "@apollo/client";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { ConversationListQueryDocument } from "#/messaging/conversations/list/ConversationListQuery.generated";
import { ConversationUpsertedSubscriptionDocument } from "#/messaging/conversations/list/ConversationUpsertedSubscription.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

const getList = (userId = 0) => ({ owner: { __typename: "User", id: userId }, field: "conversations" });

/** The person's conversations, with those that begin or change meanwhile. */
export function useConversationListQuery() {
  const { user, organization } = useAuthUserRole();
  useLiveEvents(
    "conversationListSubscription",
    ConversationUpsertedSubscriptionDocument,
    organization ? { organizationId: organization.id } : undefined,
    (event, cache) => {
      const conversation = event.conversationUpserted?.conversation;
      if (conversation) addToCachedLists(cache, conversation, getList(user?.id));
    },
  );
  return useZLQuery(ConversationListQueryDocument);
}

export const removeFromConversationList = (cache: ApolloCache, id: number, userId?: number): void =>
  removeFromCachedLists(cache, { __typename: "Conversation", id }, getList(userId));
