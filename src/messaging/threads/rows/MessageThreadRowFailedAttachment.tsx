/*
 * Shows a bubble with an italic notice that speaks of a picture or a file according to the
 * message's type, followed by the message's text if there is one and `showContent` is on. A
 * long-press wrapper surrounds it, and what it copies is the message's text, not the notice.
 */
import { StyleSheet, View } from "react-native";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { MessageBubble } from "#/messaging/threads/rows/MessageBubble";
import { MessageBubbleText } from "#/messaging/threads/rows/MessageBubbleText";
import { baseUnit } from "#/theme/Dimensions";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { ThemedText } from "#/ui/text/ThemedText";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

interface Props {
  message: ThreadMessage;
  isOwnMessage: boolean;
  /**
   * Turning this off hides the text and takes the long press away with it, so text that isn't on
   * screen can't be copied from here.
   */
  showContent?: boolean;
}

/** In place of a picture or file that the message has lost. */
export function MessageThreadRowFailedAttachment({ message, isOwnMessage, showContent = true }: Props) {
  const { content } = message;
  // Notice and text are nested in one text element, so a newline character parts them instead of a
  // layout gap. An empty text counts as none, and then no blank line follows the notice.
  return (
    <LongPressActions getTextToCopy={() => content?.text ?? ""}>
      {({ onLongPress }) => (
        <View style={styles.row}>
          <MessageBubble inverted={isOwnMessage} onLongPress={showContent ? onLongPress : undefined}>
            <MessageBubbleText inverted={isOwnMessage}>
              <ThemedText
                color={isOwnMessage ? "lightGray" : "textSupporting"}
                size="Small"
                style={styles.notice}
              >
                Problem showing the {message.__typename === "UserImageMessage" ? "picture" : "file"}.
              </ThemedText>
              {showContent && !!content?.text && (
                <>
                  {"\n"}
                  <TokenizedTextView {...content} />
                </>
              )}
            </MessageBubbleText>
          </MessageBubble>
        </View>
      )}
    </LongPressActions>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: "flex-start",
    marginTop: baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  notice: { fontStyle: "italic" },
});
