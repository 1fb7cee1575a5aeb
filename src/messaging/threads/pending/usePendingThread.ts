import { useEffect, useEffectEvent } from "react";
import type { IUserMessageParentInput } from "#/data/schema.generated";
import { useThreadPendingMessagesState } from "#/data/store/pendingMessages";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { hasArrived } from "#/messaging/threads/pending/hasArrived";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** The messages that wait in a thread, and where. */
export function usePendingThread(
  parent: IUserMessageParentInput,
  loaded: readonly ThreadMessage[] | null | undefined,
) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const parentId = getUserMessageFormId(parent.id, parent.type);
  const { pendingMessages, onRemoveMessage } = useThreadPendingMessagesState(organizationId, parentId);

  // If only the answer was lost, the message has arrived: the queue would keep it as failed.
  const forget = useEffectEvent(onRemoveMessage);
  useEffect(() => {
    for (const { localId } of pendingMessages ?? []) if (hasArrived(localId, loaded ?? [])) forget(localId);
  }, [pendingMessages, loaded]);

  return { pendingMessages, thread: { organizationId, parentId } };
}
