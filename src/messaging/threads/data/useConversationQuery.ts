/*
 * Loads a conversation's messages, keeps them current while the screen is open and lets the caller
 * fetch more of them. The query result goes through useMore on its way out, while the live handler
 * writes into the cache that the query reads from.
 */
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { IUserMessageParentType } from "#/data/schema.generated";
import { isSystemMessage } from "#/messaging/shared/ThreadMessage";
import { appendMessage, getThreadPlace } from "#/messaging/threads/data/appendMessage";
import {
  ConversationDocument,
  type IConversationQueryVariables,
} from "#/messaging/threads/data/Conversation.generated";
import { ConvoMessageUpsertedSubscriptionDocument } from "#/messaging/threads/data/ConvoMessageUpsertedSubscription.generated";
import { useLiveEvents } from "#/data/graphql/useLiveEvents";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useAuthUserRole } from "#/session/AuthUserContext";

export const PAGE_SIZE = ZL_PAGINATION_LIMIT.BIG;

const useMore = makeMoreFactory(ConversationDocument, PAGE_SIZE, { insertOrder: "END" })(
  "conversation",
  "messages",
  "thread",
);

export function useConversationQuery(variables: IConversationQueryVariables) {
  // Both the subscription and the place in the cache are derived from this one object, so an event
  // can't be written into another thread than the one listened to.
  const parent = { id: variables.id, type: IUserMessageParentType.Conversation };
  const { user } = useAuthUserRole();
  const query = useZLQuery(ConversationDocument, { variables });
  useLiveEvents(
    "messageUpsertedSubscription",
    ConvoMessageUpsertedSubscriptionDocument,
    { parent },
    ({ messageUpserted }, cache) => {
      const message = messageUpserted?.message;
      // An event may come without a message; then the cache stays as it is and nothing is asked
      // for again.
      if (!message) return;
      appendMessage(cache, getThreadPlace(parent), message);
      // The person was taken out of the group or has come back: only a new answer says whether they may write.
      if (isSystemMessage(message) && message.author?.id === user?.id) query.refetch().catch(() => {});
    },
  );
  return useMore(query);
}
