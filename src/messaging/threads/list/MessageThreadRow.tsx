/*
 * Turns one message of a thread into the row that fits its type. Text, picture and file messages
 * share the same row props, with archiving bound to the message or left out. Types without a case
 * of their own fall through to the system row, or to nothing.
 */
import { memo } from "react";
import { Text } from "react-native";
import { getImplementingTypes } from "#/data/graphql/createCache";
import { updateRequiredMessage } from "#/layouts/routing/updateRequiredMessage";
import { SystemMessageRow } from "#/messaging/shared/SystemMessageRow";
import { getAttachment, isDeleted, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { MessageThreadRowFile } from "#/messaging/threads/rows/MessageThreadRowFile";
import { MessageThreadRowPicture } from "#/messaging/threads/rows/MessageThreadRowPicture";
import { MessageThreadRowText } from "#/messaging/threads/rows/MessageThreadRowText";
import type { UserRowProps } from "#/messaging/threads/rows/UserRowProps";
import { Colors } from "#/theme/Colors";

/**
 * The list passes one function for all rows and this component binds the message to it, so the
 * memo holds.
 */
interface Props extends Omit<UserRowProps, "onArchive"> {
  onArchive: (message: ThreadMessage) => void;
}

/** Chooses the row for a message. Memoized, so that a new message doesn't redraw the others. */
export const MessageThreadRow = memo(function RowOfMessage({ onArchive, ...props }: Props) {
  const { message, isOwnMessage } = props;
  // Not every message type has the field, hence the check with "in". A deleted message can't be
  // archived even if the flag is still set.
  const canArchive = "canArchive" in message && message.canArchive && !isDeleted(message);
  const row = { ...props, onArchive: canArchive ? () => onArchive(message) : undefined };

  switch (message.__typename) {
    case "UserTextMessage": {
      // A text that is nothing but one attachment is drawn as that picture or file. Its content is
      // emptied for the row, or the address would be passed along with the attachment.
      const attachment = getLoneAttachment(message.content);
      if (!attachment) return <MessageThreadRowText {...row} />;
      const Row =
        attachment.__typename === "ImageAttachment" ? MessageThreadRowPicture : MessageThreadRowFile;
      return (
        <Row {...row} message={{ ...message, content: { text: "", tokens: [] } }} attachment={attachment} />
      );
    }
    case "UserImageMessage":
      return <MessageThreadRowPicture {...row} attachment={getAttachment(message)} />;
    case "UserFileMessage":
      return <MessageThreadRowFile {...row} attachment={getAttachment(message)} />;
    case "UnsupportedMessage": {
      const color = isOwnMessage ? `${Colors.white}AA` : `${Colors.black}88`;
      return (
        <MessageThreadRowText
          {...row}
          text={<Text style={{ color }}>{updateRequiredMessage("message")}</Text>}
        />
      );
    }
    // A type the cache doesn't know is still shown if it brings a text; without one it gives no
    // row.
    default: {
      const isKnown = getImplementingTypes("IMessage").includes(message.__typename ?? "");
      return isKnown || message.content?.text ? <SystemMessageRow message={message} /> : null;
    }
  }
});

/** The file of a text that consists only of its address. */
function getLoneAttachment(content: ThreadMessage["content"]) {
  // Missing content gives no token and so undefined. Two tokens, or one token with a space beside
  // it, also fail, and the message stays a text.
  const [token, ...more] = content?.tokens ?? [];
  return token?.__typename === "AttachmentToken" && more.length === 0 && token.value === content?.text
    ? token.attachment
    : undefined;
}
