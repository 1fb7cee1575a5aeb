import { use, useEffect, useEffectEvent } from "react";
import { useSelector } from "react-redux";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IUserMessageParentInput } from "#/data/schema.generated";
import { useIsOffline } from "#/data/store/offlineSettings";
import type { OfflineSyncing } from "#/data/store/offlineSyncing";
import {
  getPendingMessages,
  type PendingMessage,
  useThreadPendingMessagesState,
} from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { withThreadLock } from "#/messaging/shared/withThreadLock";
import { CreateUserMessageDocument } from "#/messaging/threads/data/CreateUserMessage.generated";
import { getCreateMessageMutationArgs } from "#/messaging/threads/data/getCreateMessageMutationArgs";
import { hasArrived } from "#/messaging/threads/pending/hasArrived";
import { watchOrganization } from "#/offline/shared/session";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { AuthUserContext } from "#/session/AuthUserContext";

/** The local ids of the messages that are being sent, from whichever screen. */
const underWay = new Set<string>();

/** Without an answer by then a message counts as failed: the thread's next ones, and the synchronization, wait for it. */
const TIME_LIMIT = 60_000;

const isReady = ({ status, clientAttachment }: PendingMessage) =>
  status === "PRISTINE" && (!clientAttachment || clientAttachment.status === "UPLOADED");

export interface Outbox {
  pendingMessages?: readonly PendingMessage[];
  /** In offline mode, and while its synchronization runs, which takes the comments along. */
  isBlocked: boolean;
  /** Does nothing where the message has left the queue meanwhile. */
  onUpdate: (localId: string, change: Partial<PendingMessage>) => void;
  onRemove: (localId: string) => void;
}

/** A thread's pending messages. Those that are ready are sent, for as long as the thread is shown. */
export function useOutbox(
  componentId: string,
  parent: IUserMessageParentInput,
  loaded: readonly ThreadMessage[] | null | undefined,
): Outbox {
  const organizationId = use(AuthUserContext).organization?.id ?? 0;
  const formId = getUserMessageFormId(parent.id, parent.type);
  const {
    pendingMessages,
    onUpsertMessage,
    onRemoveMessage: onRemove,
  } = useThreadPendingMessagesState(organizationId, formId);
  const [createUserMessage] = useZLMutation(CreateUserMessageDocument);
  const isOffline = useIsOffline();
  const isSyncing = useSelector(
    (state: { offlineSyncing: OfflineSyncing }) =>
      !!state.offlineSyncing.syncingMeta[organizationId]?.isSyncing,
  );
  const isBlocked = isOffline || isSyncing;

  const find = (id: string) =>
    getPendingMessages(store.getState(), organizationId, formId)?.find(({ localId }) => localId === id);

  function onUpdate(localId: string, change: Partial<PendingMessage>) {
    const message = find(localId);
    if (message) onUpsertMessage({ ...message, ...change });
  }

  async function deliver(localId: string, maySend: () => boolean) {
    // While it waited for its turn, the person may have removed it, or the synchronization sent it.
    const message = find(localId);
    if (!message) return;
    if (!maySend()) return onUpdate(localId, { status: "ERRORED" });
    const { logSuccess, ...args } = getCreateMessageMutationArgs(message, parent);
    const request = new AbortController();
    const context = { fetchOptions: { signal: request.signal } };
    const { success } = await runSingleMutation(
      componentId,
      "onSendMessage",
      withTimeLimit(createUserMessage({ ...args, context }), TIME_LIMIT),
    );
    // One that is stuck on its way must not arrive beside the next attempt.
    request.abort();
    if (!success) return onUpdate(localId, { status: "ERRORED" });
    logSuccess();
    onRemove(localId);
  }

  const send = useEffectEvent(({ localId }: PendingMessage) => {
    onUpdate(localId, { status: "SENDING" });
    if (underWay.has(localId)) return;
    underWay.add(localId);
    const maySend = watchOrganization(organizationId);
    void withThreadLock(formId, () => deliver(localId, maySend)).finally(() => underWay.delete(localId));
  });
  useEffect(() => {
    if (isBlocked) return;
    for (const message of pendingMessages ?? []) if (isReady(message)) send(message);
  }, [pendingMessages, isBlocked]);

  // Where only the answer was lost, the message would count as failed for ever, and out of sight.
  const forget = useEffectEvent(onRemove);
  useEffect(() => {
    for (const { localId } of pendingMessages ?? []) if (hasArrived(localId, loaded ?? [])) forget(localId);
  }, [pendingMessages, loaded]);

  return { pendingMessages, isBlocked, onUpdate, onRemove };
}
