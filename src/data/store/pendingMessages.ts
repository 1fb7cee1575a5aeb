import { createAction } from "@reduxjs/toolkit";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import { upsert } from "#/data/store/upsert";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** "PRISTINE": waits until the device may send. "ERRORED": waits for the person. A sent one leaves the queue. */
export type PendingMessageStatus = "PRISTINE" | "UPLOADING" | "SENDING" | "ERRORED";

/** A message that waits to be sent. */
export interface PendingMessage {
  /** The service knows the message by it, however often it is sent. */
  localId: string;
  createdAt: string;
  status: PendingMessageStatus;
  content?: string;
  clientAttachment?: ClientAttachment | null;
  /**
   * It has failed, but nobody refused it: it is sent again before the next message of its thread, when the connection is
   * back, and at the next start.
   */
  isUnanswered?: boolean;
}

/** By thread: its parent's type and id, "WORK_ORDER17". In the order in which they were written. */
export type PendingThreads = Record<string, PendingMessage[]>;

export interface Thread {
  organizationId: number;
  parentId: string;
}

export const upsertPendingMessage = createAction<Thread & { message: PendingMessage }>(
  "Messages/UpsertPending",
);
export const removePendingMessages = createAction<Thread & { localIds: string[] }>("Messages/RemovePendings");
export const migratePendingMessages = createAction<Thread & { messages: PendingMessage[] }>(
  "Messages/MigratePendings",
);

/**
 * The queue of earlier versions, without organizations. When a thread is opened, its messages move to the new queue.
 */
export const pendingMessages = makeReducer<PendingThreads>(
  {},
  on(migratePendingMessages, (threads, { parentId }) => without(threads, parentId)),
);

/** By organization. */
type PendingMessages = Record<string, PendingThreads>;

const updateThread = (
  organizations: PendingMessages,
  { organizationId, parentId }: Thread,
  update: (messages: PendingMessage[]) => PendingMessage[],
): PendingMessages => {
  const threads = organizations[organizationId] ?? {};
  const messages = update(threads[parentId] ?? []);
  return {
    ...organizations,
    [organizationId]: messages.length > 0 ? { ...threads, [parentId]: messages } : without(threads, parentId),
  };
};

const waitIfInterrupted = (message: PendingMessage): PendingMessage =>
  message.status === "ERRORED" && !message.isUnanswered ? message : { ...message, status: "PRISTINE" };

const mapValues = <Value>(record: Record<string, Value>, change: (value: Value) => Value) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/** What was under way when the app ended is sent again: the service knows it by its id if it has arrived. */
export const resumeInterruptedMessages = (state: PendingMessages): PendingMessages =>
  mapValues(state, (threads) => mapValues(threads, (messages) => messages.map(waitIfInterrupted)));

export const pendingMessagesV2 = makeReducer<PendingMessages>(
  {},
  on(upsertPendingMessage, (state, { message, ...thread }) =>
    updateThread(state, thread, (messages) => upsert(messages, message, "localId")),
  ),
  on(removePendingMessages, (state, { localIds, ...thread }) =>
    updateThread(state, thread, (messages) => messages.filter(({ localId }) => !localIds.includes(localId))),
  ),
  on(migratePendingMessages, (state, { messages, ...thread }) =>
    updateThread(state, thread, (newer) => [...messages.map(waitIfInterrupted), ...newer]),
  ),
);

/** All threads of the organization that have messages waiting. */
export const usePendingMessagesState = (organizationId: number) => ({
  pendingMessages: useSelector(
    (state: { pendingMessagesV2: PendingMessages }) => state.pendingMessagesV2[organizationId],
  ),
});

interface State {
  pendingMessages: PendingThreads;
  pendingMessagesV2: PendingMessages;
}

/** The queue of one thread. `organizationId` is 0 while none is known. */
export function useThreadPendingMessagesState(organizationId: number, formId: string) {
  const dispatch = useDispatch();
  const older = useSelector((state: State) => state.pendingMessages[formId]);
  useEffect(() => {
    if (older && organizationId)
      dispatch(migratePendingMessages({ organizationId, parentId: formId, messages: older }));
  }, [dispatch, older, organizationId, formId]);

  const thread = { organizationId, parentId: formId };
  return {
    // Older ones count once they have moved: nothing could change or remove them where they lie.
    pendingMessages: useSelector((state: State) => state.pendingMessagesV2[organizationId]?.[formId]),
    onUpsertMessage: (message: PendingMessage) => void dispatch(upsertPendingMessage({ ...thread, message })),
    onRemoveMessage: (localId: string) =>
      void dispatch(removePendingMessages({ ...thread, localIds: [localId] })),
  };
}
