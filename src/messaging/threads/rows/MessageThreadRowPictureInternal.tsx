/*
 * Draws a picture in a pressable bubble, with the message's text under it in the same bubble. One
 * size, worked out from the attachment, serves the requested image, the drawn image and the limit
 * on the text's width, so that long text doesn't stretch the bubble past the picture. A tap opens
 * the full-screen viewer; a long press offers copying, the viewer, the browser and, if the caller
 * passed a handler, deletion.
 */
import { resizePictureExact } from "#/config/imageUrls";
import type { IAttachmentFragment_ImageAttachment } from "#/data/fragments/AttachmentFragment.generated";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { getImageViewer } from "#/layouts/viewers";
import { MessageBubble } from "#/messaging/threads/rows/MessageBubble";
import { MessageBubbleText } from "#/messaging/threads/rows/MessageBubbleText";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { LongPressActions } from "#/ui/controls/LongPressActions";
import { openUrl } from "#/ui/links/openUrl";
import { useMessagePictureSize } from "#/ui/tokenizedText/messagePictureSize";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

/**
 * Goes to the size hook only if there is text to fit under the picture; a picture alone passes
 * undefined.
 */
const MIN_WIDTH_WITH_TEXT = 200;

interface Props {
  attachment: IAttachmentFragment_ImageAttachment;
  content?: ITokenizedTextFragment | null;
  isOwnMessage?: boolean;
  onArchive?: () => void;
}

/** A picture in a bubble, with its text under it. */
export function MessageThreadRowPictureInternal({
  attachment,
  content,
  isOwnMessage = false,
  onArchive,
}: Props) {
  const url = attachment.resizableUrl ?? "";
  const size = useMessagePictureSize(attachment, content?.text ? MIN_WIDTH_WITH_TEXT : undefined);
  // `void` drops the navigation's promise, so this one function fits both the tap and the menu
  // entry.
  const view = () => void navigation.showModal(getImageViewer(url));

  // Copying joins the parts that exist with a blank line between them, so a picture without text
  // gives the URL alone. A failure to open the browser is swallowed and can't become an unhandled
  // rejection. An accessibility label would be read in place of the text, so it is set only for a
  // picture without any. The text may be 16 narrower than the picture, 184 for a width of 200, and
  // its `marginVertical` replaces the usual margin above and below but not at the sides.
  return (
    <LongPressActions
      getTextToCopy={() => [url, content?.text].filter(Boolean).join("\n\n")}
      getExtraActions={() => [
        { label: "See Picture Full Screen", onPress: view },
        { label: "Open in Web Browser", onPress: () => void openUrl(url).catch(() => {}) },
        ...(onArchive ? [{ label: "Delete Message", onPress: onArchive, isDestructive: true }] : []),
      ]}
    >
      {({ onLongPress }) => (
        <MessageBubble
          aria-label={content?.text ? undefined : (attachment.fileName ?? "See Picture Full Screen")}
          inverted={isOwnMessage}
          onPress={view}
          onLongPress={onLongPress}
        >
          <ImageWithLoader
            alt={attachment.fileName ?? undefined}
            source={{ uri: resizePictureExact(url, size) }}
            style={size}
            loaderProps={isOwnMessage ? { color: Colors.white } : undefined}
          />
          {!!content?.text && (
            <MessageBubbleText
              inverted={isOwnMessage}
              style={{ marginVertical: 4, maxWidth: size.width - 16 }}
            >
              <TokenizedTextView {...content} />
            </MessageBubbleText>
          )}
        </MessageBubble>
      )}
    </LongPressActions>
  );
}
