import { store } from "#/data/store/store";
import { getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { getCommentedWorkOrderIds } from "#/offline/pending/pendingComments";

/** The work orders whose changes or comments wait to be sent. Their copies stay: the person must see what waits. */
export const getUnsentIds = async (organizationId: number): Promise<Set<number>> =>
  new Set([
    ...(await getPendingWorkOrderIds(organizationId)),
    ...getCommentedWorkOrderIds(store.getState().pendingMessagesV2[organizationId]),
  ]);
