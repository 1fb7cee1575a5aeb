import type { PendingThreads } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { getCommentedWorkOrderIds } from "#/offline/pending/pendingComments";

/** What the service has refused isn't sent again by itself: it would keep a deleted work order for ever. */
const withoutRefused = (threads: PendingThreads = {}): PendingThreads =>
  Object.fromEntries(
    Object.entries(threads).filter(([, messages]) =>
      messages.some(({ status, isUnanswered }) => status !== "ERRORED" || isUnanswered),
    ),
  );

/** The work orders with unsent changes or comments. Their copies stay on the device, so that the person sees them. */
export const getUnsentIds = async (organizationId: number): Promise<Set<number>> =>
  new Set([
    ...(await getPendingWorkOrderIds(organizationId)),
    ...getCommentedWorkOrderIds(withoutRefused(store.getState().pendingMessagesV2[organizationId])),
  ]);
