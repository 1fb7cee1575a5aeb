import { sessionExpired } from "#/data/errors/errorKinds";
import { isRefusal } from "#/data/errors/Refusal";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { getGraphQLClient } from "#/data/graphql/client";
import { getCurrentOrganizationId, onOrganizationChange } from "#/data/graphql/currentOrganization";
import { Errand } from "#/data/graphql/Errand";
import { onConnectionBack } from "#/data/graphql/late/onConnectionBack";
import { countAsChange, runSingleMutation } from "#/data/graphql/runSingleMutation";
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";
import { onSessionEnd } from "#/data/session";
import { isOffline } from "#/data/store/offlineSettings";
import {
  type PendingMessage,
  removePendingMessages,
  type Thread,
  upsertPendingMessage,
} from "#/data/store/pendingMessages";
import { noteRemovedMessage } from "#/data/store/removedMessages";
import { store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { UploadResult } from "#/data/upload/UploadResult";
import { i18n } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { truncateEllipsis } from "#/i18n/strings";
import { deleteRemovedMessages, lookAgainForRemovedMessages } from "#/messaging/shared/deleteRemovedMessages";
import { extractParentInfoFromMessageFormId } from "#/messaging/shared/messageFormIds";
import { CreateUserMessageDocument } from "#/messaging/threads/data/CreateUserMessage.generated";
import { getCreateMessageMutationArgs } from "#/messaging/threads/data/getCreateMessageMutationArgs";
import { addCommentToCopy } from "#/offline/shared/addCommentToCopy";
import { unsentWork } from "#/offline/shared/unsentWork";
import { showAlert } from "#/platform/controls/showAlert";
import { Clipboard } from "#/platform/device/clipboard";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { startUpload, stopUpload } from "#/ui/attachments/uploading/uploads";

// Messages wait in the store. Whatever puts them there, and whichever screen is open by then, they are sent from here.

const isWaiting = ({ status }: PendingMessage): boolean => status === "PRISTINE";

/**
 * How long a message waits for the upload of the one before it, in milliseconds: a text may speak of the photo above it,
 * but the upload may also hang.
 */
const PATIENCE = 5000;

/** How much of a refused message is quoted. */
const EXCERPT_LENGTH = 100;

/** The threads whose messages are on their way. */
const underWay = new Set<string>();
/** What stops the upload of a message's file, by the message. */
const uploads = new Map<string, () => void>();
/** The messages that were on their way when the connection came back: their requests may die with the old one. */
const overtaken = new Set<string>();

const getThreads = (): Thread[] =>
  Object.entries(store.getState().pendingMessagesV2).flatMap(([organizationId, threads]) =>
    Object.keys(threads).map((parentId) => ({ organizationId: Number(organizationId), parentId })),
  );

const getQueue = ({ organizationId, parentId }: Thread): PendingMessage[] =>
  store.getState().pendingMessagesV2[organizationId]?.[parentId] ?? [];

/** Does nothing where the message has left the queue meanwhile. */
function change(thread: Thread, localId: string, changes: Partial<PendingMessage>): void {
  const message = getQueue(thread).find((other) => other.localId === localId);
  if (message) store.dispatch(upsertPendingMessage({ ...thread, message: { ...message, ...changes } }));
}

/** Resolves when none of the thread's messages is on its way any more, to whether all have arrived. */
export const waitForMessages = (parentId: string): Promise<boolean> =>
  new Promise((resolve) => {
    const thread = { organizationId: getCurrentOrganizationId() ?? 0, parentId };
    const stopListening = store.subscribe(check);
    function check() {
      const queue = getQueue(thread);
      if (queue.some(({ status }) => status !== "ERRORED")) return;
      stopListening();
      resolve(queue.length === 0);
    }
    check();
  });

/** Only if it has failed: the others are on their way already. */
export function resendMessage(thread: Thread, localId: string): void {
  if (getQueue(thread).some((message) => message.localId === localId && message.status === "ERRORED"))
    change(thread, localId, { status: "PRISTINE", isUnanswered: false });
}

/**
 * If the message's file has been uploaded, the message may arrive all the same. In offline mode there is nothing to stop:
 * it goes with all others when the connection is back.
 */
export function stopMessage(thread: Thread, localId: string): void {
  change(thread, localId, { status: "ERRORED", isUnanswered: isOffline(store.getState()) });
  uploads.get(localId)?.();
}

/** It may be on its way, or have arrived without an answer: then it is deleted there. */
export function removeMessage(thread: Thread, localId: string): void {
  store.dispatch(removePendingMessages({ ...thread, localIds: [localId] }));
  store.dispatch(noteRemovedMessage({ ...thread, localId }));
  uploads.get(localId)?.();
}

/** Fails with the uploader's error, or none if it is stopped. */
function uploadFile(messageId: string, { localId, localFile }: ClientAttachment): Promise<UploadResult> {
  return new Promise((resolve, reject) => {
    const stop = () => {
      stopUpload(localId);
      end(null);
    };
    const stopListening = onSessionEnd(stop);
    const end = (result: UploadResult | null, error?: unknown) => {
      stopListening();
      uploads.delete(messageId);
      if (result) resolve(result);
      else reject(error);
    };
    uploads.set(messageId, stop);
    if (localFile) void startUpload(localId, localFile, end);
    else end(null);
  });
}

/** Resolves why the service has refused the message's file. */
async function upload(
  errand: Errand,
  thread: Thread,
  localId: string,
  file: ClientAttachment,
): Promise<string | undefined> {
  change(thread, localId, { status: "UPLOADING" });
  try {
    const attachment = await uploadFile(localId, file);
    const clientAttachment = { ...file, status: "UPLOADED", localFile: null, attachment } as const;
    change(thread, localId, { status: "PRISTINE", clientAttachment });
    return undefined;
  } catch (error) {
    const refusal = isRefusal(error) ? error.message : undefined;
    return fail(errand, thread, localId, !refusal) ? refusal : undefined;
  }
}

/** False where the person has signed out, or has stopped the message or sent it again meanwhile: then it is left alone. */
function fail(errand: Errand, thread: Thread, localId: string, isUnanswered = true): boolean {
  const message = getQueue(thread).find((other) => other.localId === localId);
  const status = overtaken.delete(localId) && isUnanswered ? "PRISTINE" : "ERRORED";
  if (errand.isOver || (message?.status !== "SENDING" && message?.status !== "UPLOADING")) return false;
  change(thread, localId, { status, isUnanswered });
  return true;
}

function getExcerpt({ content, clientAttachment }: PendingMessage): string {
  const { attachment, localFile } = clientAttachment ?? {};
  const text = content || attachment?.fileName || localFile?.name || "";
  return quoteString2(i18n, truncateEllipsis(text, EXCERPT_LENGTH));
}

interface Refused {
  message: PendingMessage;
  reason: string;
}

/** Whoever has left the thread believes that they were sent, and may never get there again. */
function tellOfRefusal(refused: Refused[]): void {
  const words = refused.flatMap(({ message }) => message.content || []).join("\n");
  const reasons = new Set(refused.map(({ reason }) => reason));
  const copy = { text: i18n.t("actions.copyToClipboard"), onPress: () => Clipboard.setString(words) };
  showAlert(
    i18n.t("conversations::listItem.failedToSend"),
    [...refused.map(({ message }) => getExcerpt(message)), ...reasons].join("\n"),
    words ? [copy, { text: "OK" }] : undefined,
  );
}

/** Resolves why the service has refused it. */
async function send(
  errand: Errand,
  thread: Thread,
  parent: IUserMessageParentInput,
  message: PendingMessage,
): Promise<string | undefined> {
  const { localId, clientAttachment } = message;
  change(thread, localId, { status: "SENDING" });
  const { variables, update, logSuccess } = getCreateMessageMutationArgs(message, parent);
  const answer = errand.mutate(CreateUserMessageDocument, variables, update);
  const run = await runSingleMutation(answer, { onError: null, mayBeCutOff: true, delaysNoReport: true });
  if (!run.success) {
    const hasFailed = fail(errand, thread, localId, !run.refusal);
    // The mark on the message doesn't say that nothing can be sent any more.
    if (hasFailed && run.errorMessage === sessionExpired) showErrorAlert(run.errorMessage);
    return hasFailed && run.refusal ? run.errorMessage : undefined;
  }

  logSuccess();
  const { message: arrived } = run.data;
  if (arrived && parent.type === IUserMessageParentType.WorkOrder)
    await addCommentToCopy(thread.organizationId, parent.id, arrived);
  store.dispatch(removePendingMessages({ ...thread, localIds: [localId] }));
  if (clientAttachment) void unsentWork.forgetSentFiles();
  return undefined;
}

function resendUnanswered(thread: Thread): void {
  for (const { localId, status, isUnanswered } of getQueue(thread))
    if (status === "ERRORED" && isUnanswered) change(thread, localId, { status: "PRISTINE" });
}

async function sendAll(errand: Errand, thread: Thread, parent: IUserMessageParentInput): Promise<void> {
  const refused: Refused[] = [];
  const tell = () => {
    if (refused.length > 0 && !errand.isOver) tellOfRefusal(refused.splice(0));
  };
  let lastNew: string | undefined;
  for (;;) {
    const message = getQueue(thread).find(isWaiting);
    if (!message || errand.isOver || isOffline(store.getState())) break;
    const { localId, clientAttachment: file, isUnanswered } = message;
    if (!isUnanswered && localId !== lastNew) {
      lastNew = localId;
      // It may speak of those before it that got no answer. They get one more try each, and don't hold it up for longer.
      resendUnanswered(thread);
      continue;
    }
    const isUpload = file && !file.attachment;
    const attempt = isUpload
      ? countAsChange(upload(errand, thread, localId, file))
      : send(errand, thread, parent, message);
    const end = attempt.then((reason) => {
      if (!reason) return;
      refused.push({ message, reason });
      // Those behind it are often refused, too, but may also hang.
      void timeoutPromise(PATIENCE).then(tell);
    });
    await (isUpload ? Promise.race([end, timeoutPromise(PATIENCE)]) : end);
  }
  tell();
}

function sendWaiting(): void {
  if (getCurrentOrganizationId() === null || isOffline(store.getState())) return;
  for (const thread of getThreads()) {
    const { organizationId, parentId } = thread;
    const parent = extractParentInfoFromMessageFormId(parentId);
    if (!parent || underWay.has(parentId) || !getQueue(thread).some(isWaiting)) continue;
    underWay.add(parentId);
    const errand = new Errand(organizationId);
    void countAsChange(sendAll(errand, thread, parent)).finally(() => {
      underWay.delete(parentId);
      sendWaiting();
    });
  }
  // What is still on its way can't be deleted yet.
  deleteRemovedMessages(underWay);
}

function sendUnansweredAgain(): void {
  lookAgainForRemovedMessages();
  for (const thread of getThreads()) {
    for (const { localId, status } of getQueue(thread))
      if (status === "SENDING" || status === "UPLOADING") overtaken.add(localId);
    resendUnanswered(thread);
  }
  sendWaiting();
}

/** From now on, whatever waits is sent, and what was removed is deleted, as soon as the app is online. */
export async function startOutbox(): Promise<void> {
  // Only then is it known whose offline mode counts.
  await getGraphQLClient();
  store.subscribe(sendWaiting);
  onOrganizationChange(sendWaiting);
  onConnectionBack(sendUnansweredAgain);
  sendWaiting();
}
