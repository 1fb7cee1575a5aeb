import { makeSafePromise } from "#/data/errors/makeSafe";
import { watchSession } from "#/data/session";
import { CACHED_FILES, type CachedComments, getCachedWorkOrderComments } from "#/offline/files/cachedFiles";
import { writeFile } from "#/offline/files/fileOperations";
import { getCachedWorkOrderPath } from "#/offline/files/paths";

type Comment = NonNullable<NonNullable<CachedComments["comments"]>["thread"]>["data"][number];

/**
 * Adds a comment that has just arrived to the device's copy of them: if the connection goes before that is renewed, its
 * author would miss it, and write it again. Never fails.
 */
export const addCommentToCopy = makeSafePromise(
  "Offline:addCommentToCopy",
  async (organizationId: number, workOrderId: number, comment: Comment) => {
    const isSignedIn = watchSession();
    const copy = await getCachedWorkOrderComments(organizationId, workOrderId);
    const comments = copy?.comments;
    const thread = comments?.thread;
    if (!thread || !isSignedIn()) return;
    const data = [...thread.data.filter(({ id }) => id !== comment.id), comment];
    await writeFile(`${getCachedWorkOrderPath(organizationId, workOrderId)}/${CACHED_FILES.comments}`, {
      ...copy,
      comments: { ...comments, thread: { ...thread, data } },
    });
  },
);
