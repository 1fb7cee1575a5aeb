/*
 * Finishes the removal of messages that had left the queue when they may already have been sent.
 * Each noted message is searched for in its thread by its client id, archived if it is there, and
 * then struck from the store's notes. A set of local ids keeps repeated calls from starting the
 * same search twice, until it is cleared for another round.
 */
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { type IUserMessageParentInput, IUserMessageParentType } from "#/data/schema.generated";
import { forgetRemovedMessage } from "#/data/store/removedMessages";
import { store } from "#/data/store/store";
import { extractParentInfoFromMessageFormId } from "#/messaging/shared/messageFormIds";
import { WorkOrderCommentsDocument } from "#/messaging/shared/WorkOrderComments.generated";
import { ArchiveUserMessageDocument } from "#/messaging/threads/data/ArchiveUserMessage.generated";
import { ConversationDocument } from "#/messaging/threads/data/Conversation.generated";

/** Those that were looked for at the service. If that failed, the next connection tries it again. */
const lookedFor = new Set<string>();

export const lookAgainForRemovedMessages = (): void => lookedFor.clear();

/** For messages that were removed from the queue and may have arrived all the same. Leaves out threads under way. */
export function deleteRemovedMessages(underWay: ReadonlySet<string>): void {
  for (const [localId, { organizationId, parentId }] of Object.entries(store.getState().removedMessages)) {
    const parent = extractParentInfoFromMessageFormId(parentId);
    if (parent && !underWay.has(parentId) && !lookedFor.has(localId))
      void deleteArrived(new Errand(organizationId), parent, localId);
  }
}

async function deleteArrived(
  errand: Errand,
  parent: IUserMessageParentInput,
  localId: string,
): Promise<void> {
  // This runs before the first await, so a call made during the search already skips the message.
  // The id stays in the set after a failure, too, which prevents a retry at every store change.
  lookedFor.add(localId);
  try {
    const message = await findArrived(errand, parent, localId);
    if (message)
      await errand.mutate(ArchiveUserMessageDocument, { messageId: message.id, parent, archive: true });
    // Reached also when no message was found. If the query or the mutation throws, the note is
    // kept for the next round.
    store.dispatch(forgetRemovedMessage(localId));
  } catch (error) {
    logErrorAndGetMessage(error, "Outbox:deleteArrived");
  }
}

async function findArrived(errand: Errand, { id, type }: IUserMessageParentInput, localId: string) {
  const variables = { id, pagination: { limit: PAGE_SIZE } };
  const messages =
    type === IUserMessageParentType.Conversation
      ? (await errand.query(ConversationDocument, variables)).conversation?.messages
      : (await errand.query(WorkOrderCommentsDocument, variables)).workOrder?.comments;
  // Not every kind of message in a thread has a clientId, hence the check with "in".
  return messages?.thread?.data.find((message) => "clientId" in message && message.clientId === localId);
}
