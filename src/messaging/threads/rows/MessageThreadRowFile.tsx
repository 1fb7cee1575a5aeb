/*
 * Shows a file attachment in a message frame and, if the message has text, passes the same row on
 * to the text row below, so that one message fills two frames. Without an attachment only the
 * failure notice is returned.
 */
import { MessageRowFrame } from "#/messaging/threads/rows/MessageRowFrame";
import { MessageThreadRowFailedAttachment } from "#/messaging/threads/rows/MessageThreadRowFailedAttachment";
import { MessageThreadRowText } from "#/messaging/threads/rows/MessageThreadRowText";
import { type AttachmentRowProps, getFrameProps } from "#/messaging/threads/rows/UserRowProps";
import { MessageThreadRowFileInternal } from "#/ui/tokenizedText/MessageThreadRowFileInternal";

export function MessageThreadRowFile({ attachment, ...row }: AttachmentRowProps) {
  const { message, isOwnMessage, isFirstInSequence, onArchive } = row;
  if (!attachment)
    return (
      <MessageThreadRowFailedAttachment message={message} isOwnMessage={isOwnMessage} showContent={false} />
    );

  const text = message.content?.text;
  // The override must follow the spread. With text, the file's frame gives up being first in the
  // run, so the date line appears once, above the text, and not in both frames.
  return (
    <>
      <MessageRowFrame
        {...getFrameProps(row)}
        isFirstInSequence={isFirstInSequence && !text}
        showBubbleTrail={false}
      >
        {() => (
          <MessageThreadRowFileInternal
            attachment={{ ...attachment, __typename: "FileAttachment" }}
            textContent={text}
            onArchive={onArchive}
          />
        )}
      </MessageRowFrame>
      {!!text && <MessageThreadRowText {...row} />}
    </>
  );
}
