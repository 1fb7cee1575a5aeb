/*
 * Joins the messages of conversations, parts and work orders into one type, with small helpers to
 * tell them apart and read fields that not all of them have. The kind of a message is read from
 * the start of its `__typename`, so an object without one counts neither as a system message nor
 * as a user message.
 */
import type { IAttachmentFragment } from "#/data/fragments/AttachmentFragment.generated";
import type { IPartMessageThreadMessageFragment } from "#/messaging/shared/PartMessageThreadMessage.generated";
import type { IWorkOrderMessageThreadMessageFragment } from "#/messaging/shared/WorkOrderMessageThreadMessage.generated";
import type { IConversationMessageThreadMessageFragment } from "#/messaging/threads/data/ConversationMessageThreadMessage.generated";

export type ThreadMessage =
  | IConversationMessageThreadMessageFragment
  | IPartMessageThreadMessageFragment
  | IWorkOrderMessageThreadMessageFragment;

export type MessageAuthor = NonNullable<ThreadMessage["author"]>;

export interface MessageThread {
  lastReadAt?: string | null;
  /** What others wrote after it is marked as new. */
  readMarker?: string | null;
  /** `data` runs from the oldest message to the newest. */
  thread?: { data: readonly ThreadMessage[]; hasMore?: boolean } | null;
}

/**
 * Loose enough for messages and parents alike. Null and undefined are allowed, and the checks
 * below answer false for them.
 */
type Typed = { __typename?: string } | null | undefined;

export const isSystemMessage = (message: Typed): boolean => !!message?.__typename?.startsWith("System");

export const isUserMessage = (message: Typed): boolean => !!message?.__typename?.startsWith("User");

/**
 * The `in` check lets TypeScript read a field that is missing from part of the union.
 */
export const isDeleted = (message: ThreadMessage): boolean => "deletedAt" in message && !!message.deletedAt;

/**
 * A missing field and a null attachment both come out as undefined.
 */
export const getAttachment = (message: ThreadMessage): IAttachmentFragment | undefined =>
  ("attachment" in message && message.attachment) || undefined;

/**
 * The type guard narrows the parent to the work order in its union, so callers can use its fields
 * without a cast. It may be declared further down because it is read only when this is called.
 */
export const getParentWorkOrder = <Parent extends Typed>({ parent }: { parent?: Parent }) =>
  isWorkOrder(parent) ? parent : undefined;

const isWorkOrder = <Parent extends Typed>(
  parent: Parent,
): parent is Extract<Parent, { __typename?: "WorkOrder" }> => parent?.__typename === "WorkOrder";
