import {
  getWorkOrderOfflineCachingComments,
  getWorkOrderOfflineCachingDetails,
} from "#/offline/caching/cachingQueries";
import { fetchPictures } from "#/offline/caching/fetchPictures";
import { watchCaching } from "#/offline/caching/watchCaching";
import {
  clearCachedWorkOrder,
  getCachedWorkOrderComments,
  getCachedWorkOrderDetails,
  getCachedWorkOrderMetadata,
  withCachedFiles,
} from "#/offline/files/cachedFiles";
import { cacheWorkOrder } from "#/offline/files/cacheWorkOrder";
import { withLatestAnswers } from "#/offline/shared/getLatestCopy";
import { callSoon } from "#/platform/device/callSoon";

/** Their details and comments go out as one request. */
export const CACHED_AT_ONCE = 5;
/** Between two requests, in milliseconds: screens and the service have other things to do. */
const PAUSE = 100;

interface Options {
  /** If not, those on the device will do, unless one has come since. */
  refreshComments: boolean;
  isWanted: () => boolean;
}

interface Job extends Options {
  organizationId: number;
  workOrderId: number;
  result: Promise<void>;
  settle: (outcome: Promise<void>) => void;
}

const waiting: Job[] = [];

/** Caches one work order when its turn has come. Its pictures follow, and nobody waits for them. */
export async function fetchAndCacheWorkOrder(
  organizationId: number,
  workOrderId: number,
  { isWanted = watchCaching(organizationId) } = {},
): Promise<void> {
  await fetchTexts(organizationId, workOrderId, { isWanted });
  void fetchPictures(organizationId, workOrderId, isWanted);
}

/** A work order without its pictures. Asked for again while it waits, it is fetched once. */
export function fetchTexts(
  organizationId: number,
  workOrderId: number,
  { refreshComments = true, isWanted = watchCaching(organizationId) }: Partial<Options> = {},
): Promise<void> {
  const same = waiting.find((job) => job.workOrderId === workOrderId && job.isWanted());
  if (same) {
    same.refreshComments ||= refreshComments;
    return same.result;
  }
  let settle: Job["settle"] = doNothing;
  const result = new Promise<void>((resolve) => {
    settle = resolve;
  });
  waiting.push({ refreshComments, organizationId, workOrderId, isWanted, result, settle });
  if (waiting.length === 1) void withCachedFiles(runNext);
  return result;
}

const doNothing = () => {};

async function runNext(): Promise<void> {
  const jobs = waiting.splice(0, CACHED_AT_ONCE);
  if (waiting.length > 0) void withCachedFiles(runNext);
  const wanted = jobs.filter((job) => job.isWanted());
  for (const job of jobs) job.settle(wanted.includes(job) ? run(job) : Promise.resolve());
  await Promise.allSettled(jobs.map(({ result }) => result));
  if (wanted.length > 0) await new Promise<void>((resolve) => void callSoon(resolve, PAUSE));
}

async function run({ organizationId, workOrderId: id, refreshComments, isWanted }: Job) {
  const fetchComments = async () => (isWanted() ? getWorkOrderOfflineCachingComments(id) : null);
  const [workOrder, freshComments] = await Promise.all([
    getWorkOrderOfflineCachingDetails(id),
    refreshComments ? fetchComments() : null,
  ]);
  if (!isWanted()) return;
  if (!workOrder) return clearCachedWorkOrder(organizationId, id);

  let comments = freshComments;
  if (!refreshComments) {
    // A message may have come since the caller decided, and the new metadata would claim that it is cached.
    const metadata = await getCachedWorkOrderMetadata(organizationId, id);
    const isCurrent = metadata?.lastMessageSentAt === (workOrder.lastMessageSentAt ?? "");
    comments =
      (isCurrent && (await getCachedWorkOrderComments(organizationId, id))) || (await fetchComments());
  }
  // The person may have changed its status since this was asked for. The next update of the cache fetches it again.
  const held = await getCachedWorkOrderDetails(organizationId, id);
  if (held && held.updatedAt > workOrder.updatedAt) return;
  // Nor may it take back an answer that was saved since.
  const latest = await withLatestAnswers(workOrder);
  return cacheWorkOrder(organizationId, { workOrder: latest, comments }, isWanted);
}
