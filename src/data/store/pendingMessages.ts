import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import { upsert } from "#/data/store/upsert";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";

/** A message that waits to be sent. */
export interface PendingMessage {
  localId: string;
  content?: string;
  clientAttachment?: ClientAttachment | null;
  [field: string]: unknown;
}

/** By thread: its parent's type and id, "WORK_ORDER17". In the order in which they were written. */
export type PendingThreads = Record<string, PendingMessage[]>;

interface Thread {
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

/** The queue of earlier versions, without organizations. It only empties: a thread moves on when it is opened. */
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

export const pendingMessagesV2 = makeReducer<PendingMessages>(
  {},
  on(upsertPendingMessage, (state, { message, ...thread }) =>
    updateThread(state, thread, (messages) => upsert(messages, message, "localId")),
  ),
  on(removePendingMessages, (state, { localIds, ...thread }) =>
    updateThread(state, thread, (messages) => messages.filter(({ localId }) => !localIds.includes(localId))),
  ),
  on(migratePendingMessages, (state, { messages, ...thread }) => updateThread(state, thread, () => messages)),
);

/** All threads of the organization that have messages waiting. */
export const usePendingMessagesState = (organizationId: number) => ({
  pendingMessages: useSelector(
    (state: { pendingMessagesV2: PendingMessages }) => state.pendingMessagesV2[organizationId],
  ),
});
