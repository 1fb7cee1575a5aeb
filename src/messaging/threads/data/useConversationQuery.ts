import { use } from "react";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IUserMessageParentType } from "#/data/schema.generated";
import { removeFromConversationList } from "#/messaging/conversations/list/useConversationListQuery";
import { appendMessage, getThreadPlace } from "#/messaging/threads/data/appendMessage";
import {
  ConversationDocument,
  type IConversationQueryVariables,
} from "#/messaging/threads/data/Conversation.generated";
import { ConvoMessageUpsertedSubscriptionDocument } from "#/messaging/threads/data/ConvoMessageUpsertedSubscription.generated";
import { useLiveEvents } from "#/messaging/threads/data/useLiveEvents";
import { AuthUserContext } from "#/session/AuthUserContext";

export const PAGE_SIZE = ZL_PAGINATION_LIMIT.BIG;

const useMore = makeMoreFactory(ConversationDocument, PAGE_SIZE, { insertOrder: "END" })(
  "conversation",
  "messages",
  "thread",
);

export function useConversationQuery(variables: IConversationQueryVariables) {
  const { id } = variables;
  const parent = { id, type: IUserMessageParentType.Conversation };
  const { user } = use(AuthUserContext);
  useLiveEvents(
    "messageUpsertedSubscription",
    ConvoMessageUpsertedSubscriptionDocument,
    { parent },
    ({ messageUpserted }, cache) => {
      const message = messageUpserted?.message;
      if (!message) return;
      appendMessage(cache, getThreadPlace(parent), message);
      if (message.__typename !== "SystemUserLeftMessage" || message.author?.id !== user?.id) return;
      // The person is out: no other event tells it.
      cache.modify({
        id: cache.identify({ __typename: "Conversation", id }),
        fields: { canWrite: () => false },
      });
      removeFromConversationList(cache, id);
    },
  );
  return useMore(useZLQuery(ConversationDocument, { fetchPolicy: "cache-and-network", variables }));
}
