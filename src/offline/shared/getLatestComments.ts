import { getGraphQLClient } from "#/data/graphql/client";
import { DEFAULT_MESSAGE_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { WorkOrderCommentsDocument } from "#/messaging/shared/WorkOrderComments.generated";
import { watchCaching } from "#/offline/caching/watchCaching";
import { CACHED_FILES, getCachedWorkOrderComments } from "#/offline/files/cachedFiles";
import { writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";

/** As `getLatestCopy`, with the comments that the thread has shown since: one that is missing would be written again. */
export async function getLatestComments(organizationId: number, workOrderId: number) {
  const isWanted = watchCaching(organizationId, { alsoOffline: true });
  const copy = await getCachedWorkOrderComments(organizationId, workOrderId);
  const comments = copy?.comments;
  const thread = comments?.thread;
  if (!copy || !thread) return copy;
  const pagination = { cursor: "", limit: DEFAULT_MESSAGE_PAGINATION_LIMIT };
  const known = (await getGraphQLClient()).readQuery({
    query: WorkOrderCommentsDocument,
    variables: { id: workOrderId, pagination },
  });
  const last = Math.max(0, ...thread.data.map(({ id }) => id));
  const later = known?.workOrder?.comments?.thread?.data.filter(({ id }) => id > last) ?? [];
  if (later.length === 0 || !isWanted()) return copy;
  const data = [...thread.data, ...later];
  const latest = { ...copy, comments: { ...comments, thread: { ...thread, data } } };
  await writeFile(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${CACHED_FILES.comments}`, latest);
  return latest;
}
