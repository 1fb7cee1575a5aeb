import { createAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import type { UploadResult } from "#/data/upload/UploadResult";

/** A message that is being written. */
export interface MessageDraft {
  content?: string;
  attachment?: UploadResult | null;
  clientAttachment?: ClientAttachment | null;
}

export const hasContent = ({ content, attachment, clientAttachment }: MessageDraft): boolean =>
  !!(content?.trim() || attachment || clientAttachment);

/** The thread is named by its parent's type and id, "WORK_ORDER17". */
type MessageInput = Record<string, MessageDraft>;

export const updateMessageInput = createAction<{ parentId: string; message: MessageDraft | null }>(
  "Messages/DraftUpdate",
);

export const messageInput = makeReducer<MessageInput>(
  {},
  on(updateMessageInput, (drafts, { parentId, message }) => insertOrDelete(drafts, parentId, message)),
);

/** The unsent text of a thread. An update keeps what it doesn't name; null removes the draft. */
export function useMessageDraftState(parentId: string) {
  const dispatch = useDispatch();
  const draft = useSelector((state: { messageInput: MessageInput }) => state.messageInput[parentId]);
  return {
    draft,
    onUpdateDraft: (message: MessageDraft | null) => void dispatch(updateMessageInput({ parentId, message })),
  };
}
