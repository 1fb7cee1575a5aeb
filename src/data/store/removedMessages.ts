import { createAction } from "@reduxjs/toolkit";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import type { Thread } from "#/data/store/pendingMessages";

export const noteRemovedMessage = createAction<Thread & { localId: string }>("Messages/NoteRemoved");
export const forgetRemovedMessage = createAction<string>("Messages/ForgetRemoved");

/** The thread of each message that was taken out of the queue, and may have arrived without an answer. */
export const removedMessages = makeReducer<Record<string, Thread>>(
  {},
  on(noteRemovedMessage, (threads, { localId, ...thread }) => ({ ...threads, [localId]: thread })),
  on(forgetRemovedMessage, without),
);
