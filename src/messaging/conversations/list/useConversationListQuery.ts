import type { ApolloCache } from "@apollo/client";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { IConversationListConversationFragment } from "#/messaging/conversations/list/ConversationListConversation.generated";
import { ConversationListQueryDocument } from "#/messaging/conversations/list/ConversationListQuery.generated";
import { ConversationUpsertedSubscriptionDocument } from "#/messaging/conversations/list/ConversationUpsertedSubscription.generated";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";

/** The person's conversations, with those that begin or change meanwhile. */
export function useConversationListQuery(organizationId: number | undefined) {
  useLiveEvents(
    "conversationListSubscription",
    ConversationUpsertedSubscriptionDocument,
    organizationId ? { organizationId } : undefined,
    (event, cache) => {
      const conversation = event.conversationUpserted?.conversation;
      // If the list holds it, the cache has updated it already.
      if (conversation)
        changeConversationList(cache, (list) =>
          list.some(({ id }) => id === conversation.id) ? list : [conversation, ...list],
        );
    },
  );
  return useZLQuery(ConversationListQueryDocument);
}

function changeConversationList(
  cache: ApolloCache,
  change: (list: IConversationListConversationFragment[]) => IConversationListConversationFragment[],
): void {
  cache.updateQuery({ query: ConversationListQueryDocument }, (data) =>
    data?.me ? { ...data, me: { ...data.me, conversations: change(data.me.conversations) } } : undefined,
  );
}

export const removeFromConversationList = (cache: ApolloCache, conversationId: number): void =>
  changeConversationList(cache, (list) => list.filter(({ id }) => id !== conversationId));
