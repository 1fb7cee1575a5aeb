import type { Context } from "../Context";
import type { MessageRow, OrganizationRow, UserRow } from "../data/rows";
import { fields, type Resolvers } from "../graphql/resolvers";
import { visibleWorkOrders } from "../rules/workOrders";
import { type Thread, isUserMessage } from "./messageThreads";

interface StreamArgs {
  showComments?: boolean | null;
  showAllUpdates?: boolean | null;
}

/** The changes that always show. */
const important = new Set<MessageRow["type"]>([
  "SystemWorkOrderCreatedMessage",
  "SystemWorkOrderRequestedMessage",
  "SystemWorkOrderStatusChangedMessage",
]);

/** What has happened to the organization's work orders, or what one person has done. */
function activity(
  { db, userId }: Context,
  organizationId: number,
  { showComments, showAllUpdates }: StreamArgs,
  authorId?: number,
): Thread {
  const isVisible = visibleWorkOrders(db, userId, organizationId);
  const messages = db.messages.of(organizationId).filter((message) => {
    if (message.parentType !== "WORK_ORDER" || (authorId && message.authorId !== authorId)) return false;
    const isShown = isUserMessage(message)
      ? showComments !== false
      : showAllUpdates || important.has(message.type);
    const workOrder = isShown ? db.workOrders.get(message.parentId) : undefined;
    return workOrder !== undefined && isVisible(workOrder);
  });
  return { messages: messages.toSorted((a, b) => (a.createdAt < b.createdAt ? -1 : 1)), lastReadAt: null };
}

export const activityResolvers: Resolvers = {
  Organization: fields<OrganizationRow>({
    history: ({ id }, args: StreamArgs, context) => activity(context, id, args),
  }),
  User: fields<UserRow>({
    activity: ({ id }, args: StreamArgs, context) => activity(context, context.organizationId ?? 0, args, id),
  }),
};
