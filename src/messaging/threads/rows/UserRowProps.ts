import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import type { RunPosition } from "#/messaging/threads/list/threadItems";

export interface UserRowProps extends RunPosition {
  message: ThreadMessage;
  isOwnMessage: boolean;
  /** Absent if the person may not delete the message. */
  onArchive?: () => void;
}

export interface AttachmentRowProps extends UserRowProps {
  attachment?: IAttachmentFragment;
}

/** What the frame needs of a row's properties. */
export const getFrameProps = ({
  message: { author, createdAt },
  isOwnMessage,
  isFirstInSequence,
  isLastInSequence,
}: UserRowProps) => ({ author, createdAt, isOwnMessage, isFirstInSequence, isLastInSequence });
