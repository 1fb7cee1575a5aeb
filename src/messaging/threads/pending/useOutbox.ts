import { use, useEffect, useEffectEvent } from "react";
import { useSelector } from "react-redux";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { IUserMessageParentInput } from "#/data/schema.generated";
import { watchOrganization } from "#/data/session";
import { useIsOffline } from "#/data/store/offlineSettings";
import type { OfflineSyncing } from "#/data/store/offlineSyncing";
import {
  getPendingMessages,
  type PendingMessage,
  type PendingMessageStatus,
  useThreadPendingMessagesState,
} from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { withThreadLock } from "#/messaging/shared/withThreadLock";
import { CreateUserMessageDocument } from "#/messaging/threads/data/CreateUserMessage.generated";
import { getCreateMessageMutationArgs } from "#/messaging/threads/data/getCreateMessageMutationArgs";
import { hasArrived } from "#/messaging/threads/pending/hasArrived";
import { unsentWork } from "#/offline/shared/unsentWork";
import { withTimeLimit } from "#/platform/runtime/withTimeLimit";
import { AuthUserContext } from "#/session/AuthUserContext";
import { startUpload, stopUpload } from "#/ui/attachments/uploading/uploads";

/** The local ids of the messages that are being sent, from whichever screen. */
const underWay = new Set<string>();

const isReady = ({ status, clientAttachment }: PendingMessage) =>
  status === "PRISTINE" && (!clientAttachment || clientAttachment.status === "UPLOADED");

export interface Outbox {
  pendingMessages?: readonly PendingMessage[];
  /** In offline mode, and while the synchronization runs: it sends the comments itself. */
  isBlocked: boolean;
  /** Does nothing where the message has left the queue meanwhile. */
  onUpdate: (localId: string, change: Partial<PendingMessage>) => void;
  onRemove: (localId: string) => void;
  /** Stops the message's file. Where it has been uploaded, the message may arrive all the same. */
  onStop: (localId: string) => void;
}

/**
 * A thread's pending messages. Those that wait are sent while the thread is shown. What has begun by then, also the
 * upload of a file, goes on after the person has left the thread.
 */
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
      // The thread's next messages, and the synchronization, wait for it.
      withTimeLimit(createUserMessage({ ...args, context })),
    );
    // A request that is stuck must not arrive later, beside the next attempt.
    request.abort();
    if (!success) return onUpdate(localId, { status: "ERRORED" });
    logSuccess();
    onRemove(localId);
    if (message.clientAttachment) void unsentWork.forgetSentFiles();
  }

  function send(localId: string) {
    onUpdate(localId, { status: "SENDING" });
    if (underWay.has(localId)) return;
    underWay.add(localId);
    const maySend = watchOrganization(organizationId);
    void withThreadLock(formId, () => deliver(localId, maySend)).finally(() => underWay.delete(localId));
  }

  function setFile(localId: string, status: PendingMessageStatus, change: Partial<ClientAttachment>) {
    const file = find(localId)?.clientAttachment;
    if (file) onUpdate(localId, { status, clientAttachment: { ...file, ...change } });
  }

  /** Does nothing where no file waits for it. */
  function upload(localId: string) {
    const file = find(localId)?.clientAttachment;
    if (file?.status !== "PRISTINE" || !file.localFile) return;
    // "Resend" may be pressed while an upload is on its way.
    stopUpload(file.localId);
    setFile(localId, "UPLOADING", { status: "UPLOADING" });
    void startUpload(file.localId, file.localFile, (attachment) => {
      if (!attachment) return setFile(localId, "ERRORED", { status: "CANCELLED" });
      setFile(localId, "PRISTINE", { status: "UPLOADED", localFile: null, attachment });
      // The effect below no longer sends it if the person has left the thread.
      if (find(localId) && !store.getState().offlineSettings.isOffline) send(localId);
    });
  }

  function onStop(localId: string) {
    const file = find(localId)?.clientAttachment;
    if (file?.status !== "UPLOADING") return onUpdate(localId, { status: "ERRORED" });
    stopUpload(file.localId);
    setFile(localId, "ERRORED", { status: "CANCELLED" });
  }

  const goOn = useEffectEvent((message: PendingMessage) => {
    if (isReady(message)) send(message.localId);
    else upload(message.localId);
  });
  useEffect(() => {
    if (isBlocked) return;
    for (const message of pendingMessages ?? []) goOn(message);
  }, [pendingMessages, isBlocked]);

  // If only the answer was lost, the message has arrived: the queue would keep it as failed for ever.
  const forget = useEffectEvent(onRemove);
  useEffect(() => {
    for (const { localId } of pendingMessages ?? []) if (hasArrived(localId, loaded ?? [])) forget(localId);
  }, [pendingMessages, loaded]);

  return { pendingMessages, isBlocked, onUpdate, onRemove, onStop };
}
