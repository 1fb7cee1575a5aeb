import type { RefObject } from "react";
import type { TextInput } from "react-native";
import { useDispatch } from "react-redux";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { hasContent, type MessageDraft, useMessageDraftState } from "#/data/store/messageInput";
import { isOffline } from "#/data/store/offlineSettings";
import {
  type PendingMessage,
  removePendingMessages,
  upsertPendingMessage,
} from "#/data/store/pendingMessages";
import { persistor, store } from "#/data/store/store";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { MessageThreadComposer } from "#/messaging/threads/composer/MessageThreadComposer";
import { keepMessageFiles } from "#/offline/shared/keepMessageFiles";
import { getUuid } from "#/platform/runtime/getUuid";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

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
  const { t } = useTranslation();
  const { draft, onUpdateDraft } = useMessageDraftState(formId);
  // The `draft` above may be out of date: after a quick second tap, or once files have been picked.
  const getDraft = () => store.getState().messageInput[formId] ?? {};
  const { runChoice } = useActionSheet();

  /**
   * Offline, what the device has no room for stays in the composer: a restart would take it out of the queue. Of several
   * files, which the composer can't hold, each is marked as failed.
   */
  async function queue(written: MessageDraft, attachments: (ClientAttachment | null)[]) {
    onUpdateDraft(null);
    const messages = attachments.map((clientAttachment, index): PendingMessage => ({
      localId: getUuid(),
      createdAt: new Date().toISOString(),
      status: "PRISTINE",
      content: (index === 0 && written.content) || "",
      clientAttachment,
    }));
    const thread = { organizationId, parentId: formId };
    for (const message of messages) dispatch(upsertPendingMessage({ ...thread, message }));
    if (!isOffline(store.getState()) || (await persistor.flush())) return;
    showErrorAlert(t("offline-syncing::couldNotSave"));
    if (messages.length > 1) {
      for (const message of messages)
        dispatch(
          upsertPendingMessage({ ...thread, message: { ...message, status: "ERRORED", isUnanswered: true } }),
        );
      return;
    }
    dispatch(removePendingMessages({ ...thread, localIds: messages.map(({ localId }) => localId) }));
    onUpdateDraft(written);
  }

  function addAttachments(attachments: ClientAttachment[]) {
    if (attachments.length === 1) onUpdateDraft({ clientAttachment: attachments[0], attachment: null });
    if (attachments.length > 1) void queue(getDraft(), attachments);
  }

  function submit() {
    const written = getDraft();
    if (!hasContent(written)) return;
    const { clientAttachment, attachment } = written;
    const uploaded = attachment && {
      localId: getUuid(),
      localFile: null,
      status: "UPLOADED" as const,
      attachment,
    };
    void queue(written, [clientAttachment ?? uploaded ?? null]);
  }

  // Whoever is taken out of a group while they write keeps their words.
  if (!isWritable && !hasContent(draft ?? {})) return null;
  return (
    <MessageThreadComposer
      {...input}
      form={draft ?? {}}
      onChange={(content) => onUpdateDraft({ content })}
      onAddAttachments={(picked) => runChoice(() => keepMessageFiles(picked, addAttachments))}
      onRemoveAttachment={() => onUpdateDraft({ clientAttachment: null, attachment: null })}
      onSubmit={submit}
    />
  );
}
