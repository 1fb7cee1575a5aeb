import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { PendingWorkOrder } from "#/data/store/offlineData";
import type { PendingMessage } from "#/data/store/pendingMessages";
import { getPendingComments } from "#/offline/pending/pendingComments";
import { isRefusal } from "#/offline/sync/Refusal";
import { changeRow, getRowTasks } from "#/offline/sync/rowFiles";
import type { ServiceState } from "#/offline/sync/serviceState";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { uploadFile } from "#/offline/sync/uploadFile";
import { hasFileContent } from "#/platform/files/fileContent";

/**
 * Sends the files of procedure rows and comments. Each one that has arrived is noted at once, so that another attempt
 * leaves it out. Gives the refusals, or null if anything else has failed.
 */
export async function uploadPendingAttachments(
  job: SyncJob,
  state: ServiceState | null,
  { procedureData = {} }: PendingWorkOrder,
): Promise<string[] | null> {
  const { organizationId, workOrderId } = job.ids;
  const tasks = [
    ...Object.entries(procedureData).flatMap(([id, row]) => {
      const rowId = Number(id);
      const refuse = (refusal: string) =>
        changeRow(job, rowId, ({ valueAttachmentsOperations: operations, ...rest }) => ({
          ...rest,
          refusal,
          // The service may have forgotten the upload.
          valueAttachmentsOperations: operations?.map(({ upload: _upload, ...operation }) => operation),
        }));
      return (state ? getRowTasks(job, state, rowId, row) : []).map((task) => ({ task, refuse }));
    }),
    ...getPendingComments(organizationId, workOrderId)
      .filter(({ clientAttachment: file }) => file && !file.attachment)
      .map((comment) => ({
        task: () => uploadCommentFile(job, comment),
        refuse: async () =>
          job.changeComment(comment.localId, {
            status: "ERRORED",
            clientAttachment: comment.clientAttachment && {
              ...comment.clientAttachment,
              status: "CANCELLED",
            },
          }),
      })),
  ];
  if (tasks.length === 0) return [];
  job.setState({ step: "UPLOADING_ATTACHMENTS", error: undefined });
  // All must have ended before another attempt may begin.
  const outcomes = await Promise.allSettled(
    tasks.map(async ({ task, refuse }) => {
      try {
        await task();
        return [];
      } catch (error) {
        if (!isRefusal(error)) throw error;
        await refuse(error.message);
        return [error.message];
      }
    }),
  );
  const failure = outcomes.find((outcome) => outcome.status === "rejected");
  if (failure) logErrorAndGetMessage(failure.reason, { from: "Offline::uploadAttachments", ...job.ids });
  return failure
    ? null
    : outcomes.flatMap((outcome) => (outcome.status === "fulfilled" ? outcome.value : []));
}

async function uploadCommentFile(job: SyncJob, { localId, clientAttachment }: PendingMessage): Promise<void> {
  const file = clientAttachment?.localFile;
  // The comment stays in its thread, where the person sees it fail. All else must still arrive.
  if (!file || !(await hasFileContent(file.uri))) return;
  await uploadFile(job, clientAttachment.localId, file, async (attachment) =>
    job.changeComment(localId, { clientAttachment: { ...clientAttachment, status: "UPLOADED", attachment } }),
  );
}
