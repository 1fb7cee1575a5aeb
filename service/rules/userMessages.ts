import { randomInt } from "node:crypto";
import type { IUserMessageInput } from "#/data/schema.generated";
import type { Context } from "../Context";
import { attach } from "./attachments";
import { addMessage } from "../changes/addMessage";
import type { ConversationRow, MessageParentType, MessageRow, WorkOrderRow } from "../data/rows";
import { refuse } from "../graphql/mutation";
import { freeText } from "./input";
import { markRead } from "./reading";

const types = { TEXT: "UserTextMessage", IMG: "UserImageMessage", FILE: "UserFileMessage" } as const;

const roll = (text: string): string => {
  const most = Number(/^\/roll (\d{1,6})$/.exec(text)?.[1]);
  return most > 0 ? `${text} = ${randomInt(1, most + 1)}` : text;
};

/** Adds what somebody writes to a conversation or a work order. A message that is sent again is there only once. */
export function writeMessage(
  context: Context,
  parentType: Exclude<MessageParentType, "PART">,
  parent: ConversationRow | WorkOrderRow,
  input: IUserMessageInput,
): MessageRow {
  const { db, userId } = context;
  const { clientId = null, attachment, type } = input;
  const known = db.messagesOfParent
    .get(parent.id)
    .find((message) => clientId !== null && message.clientId === clientId && message.authorId === userId);
  if (known) return known;
  const content = freeText(input.content, "content");
  if (!content && !attachment) refuse("The message is empty.", "content");
  const createdAt = context.now();
  const message = addMessage(db, {
    organizationId: parent.organizationId,
    type: attachment ? types[type ?? "FILE"] : "UserTextMessage",
    parentType,
    parentId: parent.id,
    authorId: userId,
    text: roll(content.trim()),
    createdAt,
    clientId,
    attachmentId: attachment ? attach(context, attachment) : null,
  });
  if ("participantIds" in parent) {
    db.conversations.update(parent, { lastMessageAt: createdAt, updatedAt: createdAt });
    markRead(db, userId, "CONVERSATION", parent, createdAt);
  } else {
    db.workOrders.update(parent, { lastMessageSentAt: createdAt });
    markRead(db, userId, "WORK_ORDER_COMMENTS", parent, createdAt);
  }
  return message;
}
