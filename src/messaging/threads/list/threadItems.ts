import type { PendingMessage } from "#/data/store/pendingMessages";
import { isLessThanTimeApart } from "#/i18n/dates";
import { isSystemMessage, type ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { isConversationUnread } from "#/messaging/shared/unread";
import { hasArrived } from "#/messaging/threads/pending/hasArrived";

/** A longer pause between two messages of one author begins a new run. */
const RUN_PAUSE = 15 * 60_000;

/** Where a message stands among those that one author has written in a row. */
export interface RunPosition {
  isFirstInSequence: boolean;
  isLastInSequence: boolean;
}

export type ThreadItem =
  | { id: "UnreadMarker"; unreadMarker: true }
  | { id: string; pendingMessage: PendingMessage; position: RunPosition }
  | { id: number; message: ThreadMessage; index: number };

interface ThreadContents {
  /** Oldest first. */
  messages: readonly ThreadMessage[];
  pendingMessages?: readonly PendingMessage[];
  readMarker?: string | null;
  /** Older ones aren't loaded yet. */
  hasMore?: boolean;
  userId?: number;
}

export const isWrittenBy = (userId: number | undefined, message: ThreadMessage | undefined): boolean =>
  !!message?.author && message.author.id === userId;

/** What the list shows, newest first. */
export function getThreadItems({
  messages,
  pendingMessages = [],
  readMarker,
  hasMore = false,
  userId,
}: ThreadContents): ThreadItem[] {
  const items: ThreadItem[] = messages.map((message, index) => ({ id: message.id, message, index }));

  const isNew = ({ createdAt }: ThreadMessage) =>
    !!readMarker && isConversationUnread({ upsertedAt: createdAt, lastReadAt: readMarker });
  const firstNew = messages.findIndex((message) => isNew(message) && !isWrittenBy(userId, message));
  // Where all that is loaded is new, there may be more of it above.
  const isKnown = !hasMore || !messages.every(isNew);
  if (firstNew >= 0 && isKnown) items.splice(firstNew, 0, { id: "UnreadMarker", unreadMarker: true });

  pendingMessages.forEach((pendingMessage, index) => {
    if (hasArrived(pendingMessage.localId, messages)) return;
    const position = {
      isFirstInSequence: index === 0 && !isWrittenBy(userId, messages.at(-1)),
      isLastInSequence: index === pendingMessages.length - 1,
    };
    items.push({ id: pendingMessage.localId, pendingMessage, position });
  });
  return items.toReversed();
}

/** Asked only for the rows in sight: a thread may hold thousands. */
export function getRunPosition(
  { messages, pendingMessages = [], userId }: ThreadContents,
  index: number,
): RunPosition {
  const [previous, message, next] = [messages[index - 1], messages[index], messages[index + 1]];
  const author = message?.author;
  if (!author) return { isFirstInSequence: true, isLastInSequence: true };

  const continuesRun =
    previous?.author?.id === author.id &&
    !isSystemMessage(previous) &&
    isLessThanTimeApart(previous.createdAt, message.createdAt, RUN_PAUSE);
  const isContinued =
    (!!next || pendingMessages.length > 0) &&
    (next?.author?.id ?? userId) === author.id &&
    !isSystemMessage(next);
  return { isFirstInSequence: !continuesRun, isLastInSequence: !isContinued };
}
