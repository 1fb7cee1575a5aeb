/*
 * Draws a message from the queue as the person's own, with ways to resend, stop or remove it. Text
 * and file become two separate rows, and a failed message gets one error mark between them. The
 * actions go to the outbox with the thread and the local id, and the row changes when the queue
 * hands down a new status.
 */
import { StyleSheet } from "react-native";
import type { PendingMessage, Thread } from "#/data/store/pendingMessages";
import { useTranslation } from "#/i18n/i18n";
import { removeMessage, resendMessage, stopMessage } from "#/messaging/shared/outbox";
import type { RunPosition } from "#/messaging/threads/list/threadItems";
import { MessageThreadPendingUpload } from "#/messaging/threads/pending/MessageThreadPendingUpload";
import { MessageBubble } from "#/messaging/threads/rows/MessageBubble";
import { MessageBubbleText } from "#/messaging/threads/rows/MessageBubbleText";
import { authorImgSize, MessageRowFrame } from "#/messaging/threads/rows/MessageRowFrame";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { Touchable } from "#/ui/controls/Touchable";
import { useActions } from "#/ui/sheets/useActions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends RunPosition {
  pendingMessage: PendingMessage;
  thread: Thread;
}

/** A message that the service hasn't confirmed yet. */
export function MessageThreadRowPending({
  pendingMessage,
  thread,
  isFirstInSequence,
  isLastInSequence,
}: Props) {
  const { t } = useTranslation();
  const { user } = useAuthUserRole();
  const showActions = useActions();
  // A message that is only a file has no content; the empty default keeps its text row from being
  // drawn.
  const { localId, content = "", clientAttachment, status, createdAt } = pendingMessage;

  // Serves both the sheet and a tap on the failed file, so the two retry in the same way.
  const resend = () => resendMessage(thread, localId);
  const hasFailed = status === "ERRORED";
  // Removing is offered in any state, resending only after a failure. The title is likewise left
  // out unless the message has failed.
  const showSheet = () =>
    showActions(
      [
        hasFailed && { text: "Resend", onPress: resend },
        { text: "Remove Message", onPress: () => removeMessage(thread, localId), isDestructive: true },
      ],
      // Others are on their way, or wait for the connection.
      hasFailed ? "Failed to Upload…" : undefined,
    );

  // False unless the message has failed, so it can be handed to a frame as it is. The mark is 24
  // wide and hitSlop adds 10 on both sides, which makes 44 to tap. On the last row of a run it
  // grows to the size of the author's picture.
  const errorMark = hasFailed && (
    <Touchable
      aria-label={t("conversations::listItem.failedToSend")}
      hitSlop={10}
      onPress={showSheet}
      style={[styles.mark, isLastInSequence && styles.largeMark]}
    >
      <ThemedText color="error" size="Small" weight="SemiBold">
        !
      </ThemedText>
    </Touchable>
  );
  // What both rows have in common. The queue holds no author, so the signed-in user is put in.
  const frame = { author: user, createdAt, isOwnMessage: true, isFirstInSequence };

  // With both text and file, the file's row is the lower one: it ends the run and carries the
  // error mark, and the text's row gets neither. With text alone, both go to the text. If
  // isLastInSequence is true and there is a file, the text's frame gets false and the file's gets
  // true.
  return (
    <>
      {!!content && (
        <MessageRowFrame
          {...frame}
          deliveryState="PENDING"
          isLastInSequence={isLastInSequence && !clientAttachment}
          renderOverAuthor={!clientAttachment && errorMark}
        >
          {() => (
            <LongPressActions getTextToCopy={() => content}>
              {({ onLongPress }) => (
                <MessageBubble inverted onPress={showSheet} onLongPress={onLongPress}>
                  <MessageBubbleText inverted>{content}</MessageBubbleText>
                </MessageBubble>
              )}
            </LongPressActions>
          )}
        </MessageRowFrame>
      )}
      {clientAttachment && (
        <MessageRowFrame
          {...frame}
          isLastInSequence={isLastInSequence}
          showBubbleTrail={false}
          renderOverAuthor={errorMark}
        >
          {() => (
            <MessageThreadPendingUpload
              clientAttachment={clientAttachment}
              status={status}
              onStop={() => stopMessage(thread, localId)}
              onRetry={resend}
            />
          )}
        </MessageRowFrame>
      )}
    </>
  );
}

/**
 * The large mark takes its size from authorImgSize, so it keeps matching the picture if that
 * changes.
 */
const styles = StyleSheet.create({
  mark: {
    width: 24,
    height: 24,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: Colors.error,
    backgroundColor: Colors.white,
    alignItems: "center",
    justifyContent: "center",
  },
  largeMark: { width: authorImgSize, height: authorImgSize, borderWidth: 2 },
});
