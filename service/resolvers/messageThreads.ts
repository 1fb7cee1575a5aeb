/*
 * Serves message threads: their messages, unread counts, paging and the thing each message belongs
 * to. threadOf gathers the messages of one parent with the moment the user last read them, and the
 * MessageThread fields work on that object without reading the messages again. Messages are kept
 * oldest first throughout, and paging turns them round for a moment to start from the newest.
 */
import type { IPaginationInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import type { MessageParentType, MessageRow, ReadMarkerRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { page } from "../lists/page";
import { lastReadAt } from "../rules/reading";
import { tokenized } from "../rules/text";

/** The messages that hang off one thing, or the changes to many. */
export interface Thread {
  /** Oldest first. */
  messages: readonly MessageRow[];
  /** Null where nothing is marked as read. */
  lastReadAt: string | null;
}

/**
 * Parts have no read marker, so their threads never have a lastReadAt.
 */
const markers = { CONVERSATION: "CONVERSATION", WORK_ORDER: "WORK_ORDER_COMMENTS", PART: null } as const;

export function threadOf(
  { db, userId }: Context,
  parentType: MessageParentType,
  parent: { readonly id: number; readonly organizationId: number },
): Thread {
  const marker: ReadMarkerRow["entity"] | null = markers[parentType];
  // Messages are found by the parent's id alone, without its type, so ids must not be shared
  // between conversations, parts and work orders. An empty lastReadAt is turned into null.
  return {
    messages: db.messagesOfParent.get(parent.id),
    lastReadAt: marker && (lastReadAt(db, userId, marker, parent) || null),
  };
}

/**
 * Goes by the prefix of the type, so SystemWorkOrderEmailedMessage, for one, doesn't count as
 * unread.
 */
export const isUserMessage = ({ type }: MessageRow): boolean => type.startsWith("User");

/**
 * This table and the next need an entry for every parent type, as parentOf uses both without a
 * fallback.
 */
const tables = { CONVERSATION: "conversations", PART: "parts", WORK_ORDER: "workOrders" } as const;
const parentNames = { CONVERSATION: "Conversation", PART: "Part", WORK_ORDER: "WorkOrder" } as const;

export function parentOf(
  { db }: Context,
  { parentType, parentId }: Pick<MessageRow, "parentType" | "parentId">,
) {
  const row = db[tables[parentType]].get(parentId);
  // The type name tells GraphQL which concrete type the row is. A parent that isn't found is
  // passed on as it is.
  return row && { __typename: parentNames[parentType], ...row };
}

export const messageThreadResolvers: Resolvers = {
  MessageThread: fields<Thread>({
    // Unread are messages by other users, not deleted and later than the marker; one written at
    // exactly that moment counts as read. Without a marker the comparison is with "", which every
    // date text exceeds. Any other type counts all messages, deleted and system ones included.
    count: ({ messages, lastReadAt: readAt }, { type }: { type?: "ALL" | "UNREAD" | null }, { userId }) =>
      type === "UNREAD"
        ? messages.filter(
            (message) =>
              isUserMessage(message) &&
              message.authorId !== userId &&
              message.deletedAt === null &&
              message.createdAt > (readAt ?? ""),
          ).length
        : messages.length,
    readMarker: ({ lastReadAt: readAt }) => readAt,
    thread: ({ messages }, { pagination }: { pagination?: IPaginationInput | null }) => {
      // Pages count from the newest message, yet each page reads oldest first. Of messages 1 to 5
      // with two per page, the first page is cut as 5, 4 and returned as 4, 5.
      const newest = page(messages.toReversed(), pagination);
      return { ...newest, data: newest.data.toReversed() };
    },
  }),

  IMessage: fields<MessageRow>({
    author: ({ authorId }, _, { db }) => db.users.get(authorId),
    // The row keeps its text after deletion, so the replacement has to happen here; attachment
    // below holds back the file for the same reason.
    content: ({ text, deletedAt }, _, context) =>
      tokenized(deletedAt ? "This message was deleted." : text, context),
    parent: (message, _, context) => parentOf(context, message),
    attachment: ({ attachmentId, deletedAt }, _, { db }) =>
      deletedAt ? null : db.attachments.get(attachmentId),
    // Authors may remove their own messages and admins those of others, but a deleted one can't be
    // removed again.
    canArchive: ({ authorId, deletedAt }, _, { userId, membership }) =>
      deletedAt === null && (authorId === userId || membership?.role === "ADMIN"),
  }),
};
