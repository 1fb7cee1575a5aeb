/*
 * Shows a message's text in a bubble inside the frame. Control passes through two render
 * functions: the frame hands in the details flag and the toggle that a tap calls, and the
 * long-press wrapper hands in the handler for copying and, if the caller passed one, archiving. A
 * removed message loses the long press and both of these with it, but a tap still opens its
 * details.
 */
import type { ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import { isDeleted } from "#/messaging/shared/ThreadMessage";
import { MessageBubble } from "#/messaging/threads/rows/MessageBubble";
import { MessageBubbleText } from "#/messaging/threads/rows/MessageBubbleText";
import { MessageRowFrame } from "#/messaging/threads/rows/MessageRowFrame";
import { getFrameProps, type UserRowProps } from "#/messaging/threads/rows/UserRowProps";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

interface Props extends UserRowProps {
  /** In place of the message's content. */
  text?: ReactNode;
}

/**
 * `text` replaces the content unless it is null or undefined, so even an empty string would win.
 * It changes only what is drawn: copying still takes the message's own content, or an empty string
 * if there is none.
 */
export function MessageThreadRowText({ text, ...row }: Props) {
  const { t } = useTranslation();
  const { message, isOwnMessage, onArchive } = row;
  const removed = isDeleted(message);

  return (
    <MessageRowFrame {...getFrameProps(row)}>
      {({ active, onToggleDetails }) => (
        <LongPressActions
          getTextToCopy={() => message.content?.text ?? ""}
          getExtraActions={() =>
            onArchive
              ? [
                  {
                    label: t("conversations::actions.archiveMessage"),
                    onPress: onArchive,
                    isDestructive: true,
                  },
                ]
              : []
          }
        >
          {({ onLongPress }) => (
            <MessageBubble
              active={active}
              inverted={isOwnMessage}
              onPress={onToggleDetails}
              onLongPress={removed ? undefined : onLongPress}
            >
              <MessageBubbleText inverted={isOwnMessage} removed={removed}>
                {text ?? (message.content && <TokenizedTextView {...message.content} />)}
              </MessageBubbleText>
            </MessageBubble>
          )}
        </LongPressActions>
      )}
    </MessageRowFrame>
  );
}
