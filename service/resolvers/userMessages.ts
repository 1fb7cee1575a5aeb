import type {
  IMutationArchiveUserMessageWithParentArgs,
  IMutationCreateUserMessageArgs,
  IMutationMarkEntityReadArgs,
  IUserMessageParentInput,
} from "#/data/schema.generated";
import type { Context } from "../Context";
import type { ConversationRow, WorkOrderRow } from "../data/rows";
import { NOT_ALLOWED, everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";
import { own } from "../rules/input";
import { markRead } from "../rules/reading";
import { writeMessage } from "../rules/userMessages";
import { workOrderRights } from "../rules/workOrderRights";
import { visibleRequest } from "../rules/workRequests";
import { isUserMessage } from "./messageThreads";
import { ownWorkOrder } from "./workOrderChanges";

interface Parents {
  conversation?: ConversationRow;
  workOrder?: WorkOrderRow;
}

/** What the message belongs to, where the person may write. */
function findParent(context: Context, parent: IUserMessageParentInput | null | undefined): Parents {
  const { db, userId, rights } = context;
  if (parent?.type === "WORK_ORDER") {
    const workOrder = ownWorkOrder(context, parent.id);
    if (!workOrderRights(context, workOrder).canWriteComments) refuse(NOT_ALLOWED);
    return { workOrder };
  }
  const conversation =
    parent?.type === "CONVERSATION" ? own(context, db.conversations, parent.id) : undefined;
  if (!conversation?.participantIds.includes(userId) || !rights.messaging.create) refuse(NOT_ALLOWED);
  return { conversation };
}

/** The parent as it is after the change. */
const refreshed = ({ db }: Context, { conversation, workOrder }: Parents): Parents => ({
  conversation: db.conversations.get(conversation?.id),
  workOrder: db.workOrders.get(workOrder?.id),
});

export const userMessageResolvers: Resolvers = {
  Mutation: fields<unknown>({
    createUserMessage: mutation(everybody, ({ input }: IMutationCreateUserMessageArgs, context) => {
      const parents = findParent(context, input.parent);
      const { conversation, workOrder } = parents;
      const content = input.message ?? {};
      const message = conversation
        ? writeMessage(context, "CONVERSATION", conversation, content)
        : workOrder && writeMessage(context, "WORK_ORDER", workOrder, content);
      return { message, ...refreshed(context, parents) };
    }),
    archiveUserMessageWithParent: mutation(
      everybody,
      ({ messageId, parent, archive }: IMutationArchiveUserMessageWithParentArgs, context) => {
        const { db, userId, membership } = context;
        const parents = findParent(context, parent);
        const before = own(context, db.messages, messageId);
        const isOwn = before.authorId === userId || membership?.role === "ADMIN";
        if (before.parentId !== parent.id || !isOwn || !isUserMessage(before)) refuse(NOT_ALLOWED);
        const message = db.messages.update(before, { deletedAt: archive ? context.now() : null });
        if (parents.conversation) db.conversations.update(parents.conversation, { updatedAt: context.now() });
        return { message, ...refreshed(context, parents) };
      },
    ),
    markEntityRead: mutation(everybody, ({ input }: IMutationMarkEntityReadArgs, context) => {
      const { db, userId, membership } = context;
      const { entityId, entityType } = input;
      const at = input.lastReadAt ?? context.now();
      switch (entityType) {
        case "WORK_ORDER":
        case "WORK_ORDER_COMMENTS": {
          const workOrder = ownWorkOrder(context, entityId);
          markRead(db, userId, entityType, workOrder, at);
          return { workOrder };
        }
        case "CONVERSATION": {
          const conversation = own(context, db.conversations, entityId);
          if (!conversation.participantIds.includes(userId)) refuse(NOT_ALLOWED);
          markRead(db, userId, entityType, conversation, at);
          return { conversation };
        }
        case "WORK_REQUEST": {
          const workRequest = own(context, db.workRequests, entityId);
          if (!visibleRequest(context, workRequest)) refuse(NOT_ALLOWED);
          markRead(db, userId, entityType, workRequest, at);
          return { workRequest };
        }
        case "WORK_ORDER_INBOX_DONE":
          if (membership && (membership.doneReadAt ?? "") < at)
            db.memberships.update(membership, { doneReadAt: at });
          return {};
        default:
          return refuse("Please say what was read.", "entityType");
      }
    }),
  }),
};
