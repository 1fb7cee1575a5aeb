import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IUserMessageParentType } from "#/data/schema.generated";
import { appendMessage, getThreadPlace } from "#/messaging/threads/data/appendMessage";
import {
  ConversationDocument,
  type IConversationQueryVariables,
} from "#/messaging/threads/data/Conversation.generated";
import { ConvoMessageUpsertedSubscriptionDocument } from "#/messaging/threads/data/ConvoMessageUpsertedSubscription.generated";
import { useLiveEvents } from "#/messaging/threads/data/useLiveEvents";

export const PAGE_SIZE = ZL_PAGINATION_LIMIT.BIG;

const useMore = makeMoreFactory(ConversationDocument, PAGE_SIZE, { insertOrder: "END" })(
  "conversation",
  "messages",
  "thread",
);

export function useConversationQuery(variables: IConversationQueryVariables) {
  const parent = { id: variables.id, type: IUserMessageParentType.Conversation };
  useLiveEvents(
    "messageUpsertedSubscription",
    ConvoMessageUpsertedSubscriptionDocument,
    { parent },
    ({ messageUpserted }, cache) => {
      if (messageUpserted?.message) appendMessage(cache, getThreadPlace(parent), messageUpserted.message);
    },
  );
  return useMore(useZLQuery(ConversationDocument, { fetchPolicy: "cache-and-network", variables }));
}
