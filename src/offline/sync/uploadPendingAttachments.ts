import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import type { LocalFile } from "#/data/upload/LocalFile";
import { getCommentThreadId, getPendingComments } from "#/offline/pending/pendingComments";
import { getRowTasks } from "#/offline/sync/rowFiles";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { uploadFile } from "#/offline/sync/uploadFile";
import { hasFileContent } from "#/platform/files/fileContent";

/**
 * Sends the files of procedure rows and comments, and tells whether all have arrived. Each one that has is noted at
 * once, so that another attempt leaves it out.
 */
export async function uploadPendingAttachments(
  job: SyncJob,
  { procedureData = {} }: PendingWorkOrder,
  comments: readonly PendingMessage[],
): Promise<boolean> {
  const tasks = [
    ...Object.entries(procedureData).flatMap(([rowId, row]) => getRowTasks(job, Number(rowId), row)),
    ...comments.flatMap(({ localId, clientAttachment }) =>
      clientAttachment && !clientAttachment.attachment
        ? [() => uploadCommentFile(job, localId, clientAttachment.localId, clientAttachment.localFile)]
        : [],
    ),
  ];
  if (tasks.length === 0) return true;
  job.setState({ step: "UPLOADING_ATTACHMENTS", error: undefined });
  // All must have ended before another attempt may begin.
  const outcomes = await Promise.allSettled(tasks.map((task) => task()));
  const failure = outcomes.find((outcome) => outcome.status === "rejected");
  if (failure) logErrorAndGetMessage(failure.reason, { from: "Offline::uploadAttachments", ...job.ids });
  return !failure;
}

async function uploadCommentFile(job: SyncJob, commentId: string, uploadId: string, file: LocalFile | null) {
  // The comment stays in its thread, where the person sees it fail. All else must still arrive.
  if (!file || !(await hasFileContent(file.uri))) return;
  const { organizationId, workOrderId } = job.ids;
  await uploadFile(job, uploadId, file, async (attachment) => {
    // One that the person has removed meanwhile must not come back.
    const comment = getPendingComments(organizationId, workOrderId).find(
      ({ localId }) => localId === commentId,
    );
    if (!comment?.clientAttachment) return;
    const clientAttachment = { ...comment.clientAttachment, status: "UPLOADED" as const, attachment };
    const parentId = getCommentThreadId(workOrderId);
    job.dispatch(
      upsertPendingMessage({ organizationId, parentId, message: { ...comment, clientAttachment } }),
    );
  });
}
