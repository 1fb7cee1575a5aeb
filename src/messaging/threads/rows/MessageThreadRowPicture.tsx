/*
 * Shows a picture attachment in a message frame, or the failure notice if there is no attachment
 * or it is of another type.
 */
import { MessageRowFrame } from "#/messaging/threads/rows/MessageRowFrame";
import { MessageThreadRowFailedAttachment } from "#/messaging/threads/rows/MessageThreadRowFailedAttachment";
import { MessageThreadRowPictureInternal } from "#/messaging/threads/rows/MessageThreadRowPictureInternal";
import { type AttachmentRowProps, getFrameProps } from "#/messaging/threads/rows/UserRowProps";

export function MessageThreadRowPicture({ attachment, ...row }: AttachmentRowProps) {
  const { message, isOwnMessage, onArchive } = row;
  // A missing attachment gives undefined here, which differs from the type name too, so one test
  // covers both cases. Past it TypeScript has narrowed the attachment to the image type that the
  // inner component requires.
  if (attachment?.__typename !== "ImageAttachment")
    return <MessageThreadRowFailedAttachment message={message} isOwnMessage={isOwnMessage} />;

  return (
    <MessageRowFrame {...getFrameProps(row)} showBubbleTrail={false}>
      {() => (
        <MessageThreadRowPictureInternal
          {...{ attachment, isOwnMessage, onArchive }}
          content={message.content}
        />
      )}
    </MessageRowFrame>
  );
}
