/*
 * Fits the shared message thread to conversations. The hook loads the first page and renames the
 * parts of the answer to what the thread reads, and the factory builds the component around that
 * hook. If an answer comes without its conversation, the hook also clears it from the cached list
 * and falls back on the last one it saw.
 */
import { useEffect, useState } from "react";
import { IUserMessageParentType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { removeFromConversationList } from "#/messaging/conversations/list/useConversationListQuery";
import { makeMessageThreadContainer } from "#/messaging/shared/makeMessageThreadContainer";
import type { ThreadQueryState } from "#/messaging/threads/data/ThreadQueryState";
import { PAGE_SIZE, useConversationQuery } from "#/messaging/threads/data/useConversationQuery";
import { useAuthUserRole } from "#/session/AuthUserContext";

function useMessageThreadQuery(id: number): ThreadQueryState {
  const { data, ...query } = useConversationQuery({ id, pagination: { cursor: "", limit: PAGE_SIZE } });
  const loaded = data?.conversation;
  const { client, loading, error } = query;
  const userId = useAuthUserRole().user?.id;
  // The service doesn't tell people that they were taken out of a group: it would stay in their list.
  const isClosed = !!data && !loaded && !loading && !error;
  useEffect(() => {
    if (isClosed) removeFromConversationList(client.cache, id, userId);
  }, [isClosed, client, id, userId]);

  // What they were reading stays on the screen, but they can no longer write.
  const [last, setLast] = useState(loaded);
  // Setting state during rendering makes React render this again before it goes on to the
  // children. The comparison stops that after one round; without it the rendering would never
  // settle.
  if (loaded && loaded !== last) setLast(loaded);
  // If a conversation with messages is followed by an answer where it is null, the result is those
  // messages with `canWrite` false. With no answer at all, or none seen before, it stays empty.
  const conversation = loaded ?? (data && last && { ...last, canWrite: false });

  return {
    ...query,
    parent: conversation,
    messageThread: conversation?.messages,
    threadName: conversation?.displayName,
  };
}

/**
 * Made once for the module. A component made while rendering would be a new type each time, and
 * React would throw away its state.
 */
const Thread = makeMessageThreadContainer({ useMessageThreadQuery, inputPlaceholderDefault: "message" });

export function ConversationContainer({ componentId, conversationId }: PropsOf<"screens.conversation">) {
  const { t } = useTranslation();
  return (
    <Thread
      componentId={componentId}
      parentId={conversationId}
      parentType={IUserMessageParentType.Conversation}
      noMessagesText={t("conversations::message.noMessagesText")}
    />
  );
}
