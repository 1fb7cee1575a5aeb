import { useEffect } from "react";
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getConversationTopBarTitle } from "#/layouts/conversations";
import { getUserMessageFormId } from "#/messaging/shared/messageFormIds";
import { MessageThreadComposerContainer } from "#/messaging/threads/composer/MessageThreadComposerContainer";
import type { ThreadQueryState } from "#/messaging/threads/data/ThreadQueryState";
import { useArchiveMessage } from "#/messaging/threads/data/useArchiveMessage";
import { useMarkThreadRead } from "#/messaging/threads/data/useMarkThreadRead";
import { MessageThreadList } from "#/messaging/threads/list/MessageThreadList";
import { usePendingThread } from "#/messaging/threads/pending/usePendingThread";
import { useSubject } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

interface Props {
  componentId: string;
  parent: IUserMessageParentInput;
  query: ThreadQueryState;
  canWrite?: boolean;
  inputPlaceholderDefault?: "message";
  noMessagesText?: string;
}

/** The messages of a thread above its composer. */
export function MessageThreadScreen({
  componentId,
  parent,
  query,
  canWrite = true,
  inputPlaceholderDefault,
  noMessagesText,
}: Props) {
  const { t } = useTranslation();
  const { messageThread, threadName, loading, error, refetch, supportsOffline, onFetchMore } = query;
  const messages = messageThread?.thread?.data;
  const pending = usePendingThread(parent, messages);
  const onArchive = useArchiveMessage(parent);
  useMarkThreadRead(parent, query);
  useSubject(threadName);

  const { id, type } = parent;
  useEffect(() => {
    if (!threadName) return;
    const title =
      type === IUserMessageParentType.Conversation
        ? { text: threadName, component: getConversationTopBarTitle(componentId, id) }
        : { text: threadName };
    navigation.mergeOptions(componentId, { topBar: { title } });
  }, [componentId, id, type, threadName]);

  const isWritable = canWrite && query.parent?.canWrite !== false && query.parent?.canWriteComments !== false;
  const placeholder =
    inputPlaceholderDefault === "message"
      ? t("conversations::message.inputPlaceholder")
      : t("placeholders.comment");

  return (
    <StandardQueryHandlerContainer
      alwaysRefetchOnAppear={false}
      {...{ componentId, loading, error, refetch, supportsOffline }}
    >
      {() =>
        messages && (
          <KeyboardAvoidingWrapper>
            <SafeAreaContainer>
              <MessageThreadList
                {...{ messages, noMessagesText, onArchive, onFetchMore }}
                {...pending}
                readMarker={messageThread.readMarker}
              />
              {/* What is picked for a comment holds up only that, and none of the work order's own buttons. */}
              <ActionSheetProvider>
                <AutoFocusInputProvider componentId={componentId} autoFocus={messages.length === 0}>
                  {(inputRef) => (
                    <MessageThreadComposerContainer
                      formId={getUserMessageFormId(id, type)}
                      isWritable={isWritable}
                      placeholder={placeholder}
                      inputRef={inputRef}
                    />
                  )}
                </AutoFocusInputProvider>
              </ActionSheetProvider>
            </SafeAreaContainer>
          </KeyboardAvoidingWrapper>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
