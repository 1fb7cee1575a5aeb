import { type RefObject } from "react";
import type { TextInput } from "react-native";
import { useDispatch } from "react-redux";
import { hasContent, useMessageDraftState } from "#/data/store/messageInput";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { MessageThreadComposer } from "#/messaging/threads/composer/MessageThreadComposer";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import { getUuid } from "#/platform/runtime/getUuid";
import { useAuthUserRole } from "#/session/AuthUserContext";

interface Props {
  formId: string;
  isWritable: boolean;
  placeholder: string;
  inputRef: RefObject<TextInput | null>;
}

/** The only part of the screen that reads the draft, so that typing doesn't redraw the messages. */
export function MessageThreadComposerContainer({ formId, isWritable, ...input }: Props) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const dispatch = useDispatch();
  const { draft, onUpdateDraft } = useMessageDraftState(formId);
  // The `draft` above may be out of date: after a quick second tap, or once files have been picked.
  const getDraft = () => store.getState().messageInput[formId] ?? {};

  function queue(content: string, clientAttachment: ClientAttachment | null) {
    const message: PendingMessage = {
      localId: getUuid(),
      createdAt: new Date().toISOString(),
      status: "PRISTINE",
      content,
      clientAttachment,
    };
    dispatch(upsertPendingMessage({ organizationId, parentId: formId, message }));
  }

  function addAttachments(attachments: ClientAttachment[]) {
    if (attachments.length === 1) onUpdateDraft({ clientAttachment: attachments[0], attachment: null });
    if (attachments.length < 2) return;
    const { content = "" } = getDraft();
    onUpdateDraft(null);
    attachments.forEach((attachment, index) => queue(index === 0 ? content : "", attachment));
  }

  function submit() {
    const written = getDraft();
    if (!hasContent(written)) return;
    const { content = "", clientAttachment, attachment } = written;
    onUpdateDraft(null);
    queue(
      content,
      clientAttachment ??
        (attachment ? { localId: getUuid(), localFile: null, status: "UPLOADED", attachment } : null),
    );
  }

  // Whoever is taken out of a group while they write keeps their words.
  if (!isWritable && !hasContent(draft ?? {})) return null;
  return (
    <MessageThreadComposer
      {...input}
      form={draft ?? {}}
      onChange={(content) => onUpdateDraft({ content })}
      onAddAttachments={(picked) => void keepMessageFiles(picked, addAttachments)}
      onRemoveAttachment={() => onUpdateDraft({ clientAttachment: null, attachment: null })}
      onSubmit={submit}
    />
  );
}
