/*
 * Tells the service how far the person has read, whenever the loaded messages of a thread change.
 * The effect hands the messages to an effect event, which works out the newest time, drops the
 * cases that need no request and sends the rest.
 */
import { useEffect, useEffectEvent } from "react";
import {
  IReadMarkerEntityType,
  type IUserMessageParentInput,
  IUserMessageParentType,
} from "#/data/schema.generated";
import { isSystemMessage, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { isConversationUnread } from "#/messaging/shared/unread";
import { useMarkEntityReadMutation } from "#/messaging/shared/useMarkEntityReadMutation";
import type { ThreadQueryState } from "#/messaging/threads/data/ThreadQueryState";
import { useAuthUserRole } from "#/session/AuthUserContext";

/**
 * A parent type that has no entry here is not marked: the lookup gives undefined and markIfNew
 * returns.
 */
const entityTypes: Partial<Record<IUserMessageParentType, IReadMarkerEntityType>> = {
  [IUserMessageParentType.Conversation]: IReadMarkerEntityType.Conversation,
  [IUserMessageParentType.WorkOrder]: IReadMarkerEntityType.WorkOrderComments,
};

/** Marks the thread as read up to its newest message, unless the person has written or seen that before. */
export function useMarkThreadRead(
  { id, type }: IUserMessageParentInput,
  { messageThread, parent, isOffline }: ThreadQueryState,
): void {
  const { user } = useAuthUserRole();
  const markEntityRead = useMarkEntityReadMutation();

  const markIfNew = useEffectEvent((messages: readonly ThreadMessage[]) => {
    const newest = messages.at(-1);
    // A thread that is loaded but empty has no newest message, so the parent's last change counts
    // instead.
    const upsertedAt = newest?.createdAt ?? parent?.lastModified;
    const entityType = entityTypes[type];
    // A system message that carries the person's id was not typed by them, so it doesn't count as
    // their own.
    const isOwn = !!newest?.author && newest.author.id === user?.id && !isSystemMessage(newest);
    if (isOffline || isOwn || !entityType || !upsertedAt) return;
    if (!isConversationUnread({ upsertedAt, lastReadAt: messageThread?.lastReadAt })) return;
    // Nobody asked for it, so nobody is told of a failure.
    markEntityRead({ entityId: id, entityType, lastReadAt: upsertedAt }).catch(() => {});
  });

  const messages = messageThread?.thread?.data;
  useEffect(() => {
    if (messages) markIfNew(messages);
  }, [messages]);
}
