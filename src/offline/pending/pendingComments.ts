import { IUserMessageParentType } from "#/data/schema.generated";
import type { PendingMessage, PendingThreads } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { resendMessage } from "#/messaging/shared/outbox";
import { extractParentInfoFromMessageFormId, getUserMessageFormId } from "#/messaging/shared/messageFormIds";

// Comments written offline are no part of a work order's record: they wait among the pending messages.

export const getCommentThreadId = (workOrderId: number): string =>
  getUserMessageFormId(workOrderId, IUserMessageParentType.WorkOrder);

export function getPendingComments(organizationId: number, workOrderId: number): PendingMessage[] {
  const { pendingMessagesV2 } = store.getState();
  return pendingMessagesV2[organizationId]?.[getCommentThreadId(workOrderId)] ?? [];
}

/** The work orders among the parents of these threads. */
export const getCommentedWorkOrderIds = (threads: PendingThreads = {}): number[] =>
  Object.keys(threads).flatMap((formId) => {
    const parent = extractParentInfoFromMessageFormId(formId);
    return parent?.type === IUserMessageParentType.WorkOrder ? [parent.id] : [];
  });

/** Unasked, it leaves out files that aren't uploaded: the person may have stopped them. */
export function resendComments(organizationId: number, workOrderId: number, { isAsked = true } = {}): void {
  const thread = { organizationId, parentId: getCommentThreadId(workOrderId) };
  for (const { localId, clientAttachment } of getPendingComments(organizationId, workOrderId))
    if (isAsked || !clientAttachment?.localFile) resendMessage(thread, localId);
}
