import { store } from "#/data/store/store";
import { getPendingWorkOrderIds } from "#/offline/files/pendingFiles";
import { getCommentedWorkOrderIds } from "#/offline/pending/pendingComments";

/** The work orders with unsent changes or comments. Their copies stay on the device, so that the person sees them. */
export const getUnsentIds = async (organizationId: number): Promise<Set<number>> =>
  new Set([
    ...(await getPendingWorkOrderIds(organizationId)),
    ...getCommentedWorkOrderIds(store.getState().pendingMessagesV2[organizationId]),
  ]);
