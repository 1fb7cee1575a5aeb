import { CombinedGraphQLErrors } from "@apollo/client";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { updateSyncingAttachment } from "#/data/store/offlineSyncing";
import { type PendingMessage, removePendingMessages } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { withThreadLock } from "#/messaging/shared/withThreadLock";
import { getCommentThreadId, getPendingComments } from "#/offline/pending/pendingComments";
import { readPendingWorkOrder } from "#/offline/pending/pendingRecords";
import { renewCopy } from "#/offline/sync/renewCopy";
import { toSyncData, withoutSent } from "#/offline/sync/syncData";
import { SyncJob } from "#/offline/sync/SyncJob";
import { SyncWorkOrderFieldsDocument } from "#/offline/sync/SyncWorkOrderFields.generated";
import { uploadPendingAttachments } from "#/offline/sync/uploadPendingAttachments";
import { logger } from "#/outside/logger";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";

const UNEXPECTED = "Error: Failed to sync, unexpected error.";

/** A second attempt waits for the first, and finds only what that one has left. */
function inTurn<Result>(
  organizationId: number,
  workOrderId: number,
  work: (job: SyncJob) => Promise<Result>,
) {
  const job = new SyncJob({ organizationId, workOrderId });
  return withThreadLock(getCommentThreadId(workOrderId), () => work(job));
}

/** Sends what was done offline to a work order. True if it has arrived; a failure stands in its sync state. */
export const syncPendingWorkOrder = (organizationId: number, workOrderId: number): Promise<boolean> =>
  inTurn(organizationId, workOrderId, (job) =>
    send(job).catch((error: unknown) => {
      if (CombinedGraphQLErrors.is(error)) {
        logger.error("Failed to sync", { errors: error.errors, ...job.ids, cause: "graphql" });
        return fail(job, UNEXPECTED);
      }
      logErrorAndGetMessage(error, { from: "syncPendingWorkOrder", ...job.ids, cause: "network" });
      return fail(job, "Error: Failed to sync due to network issues.");
    }),
  );

/** Forgets the work order's changes and comments without sending them. */
export const dropPendingWorkOrder = (organizationId: number, workOrderId: number): Promise<void> =>
  inTurn(organizationId, workOrderId, async (job) => {
    removeComments(job, getPendingComments(organizationId, workOrderId));
    await job.updateRecord(() => null);
    job.setState(null);
    const uploads = store.getState().offlineSyncing.attachmentData[organizationId]?.[workOrderId] ?? {};
    for (const attachmentId of Object.keys(uploads))
      job.dispatch(updateSyncingAttachment({ ...job.ids, attachmentId, attachment: null }));
  });

async function send(job: SyncJob): Promise<boolean> {
  const { organizationId, workOrderId } = job.ids;
  let record = await readPendingWorkOrder(organizationId, workOrderId);
  if (job.isOver) return false;
  const { timeEntries = [] } = record ?? {};
  if (timeEntries.length > 0) {
    job.setState({ step: "SYNCING", error: "" });
    const unlogged = await getUnlogged(job, workOrderId, timeEntries);
    await job.updateRecord((current) => ({
      ...current,
      timeEntries: [...unlogged, ...(current.timeEntries ?? []).slice(timeEntries.length)],
    }));
    record = await readPendingWorkOrder(organizationId, workOrderId);
  }
  // This much is sent. What the person does from here on waits for the next time.
  const sent = record ?? {};
  const written = getPendingComments(organizationId, workOrderId);
  if (job.isOver || (!record && written.length === 0)) {
    job.setState(null);
    return false;
  }

  if (!(await uploadPendingAttachments(job, sent, written)))
    return fail(job, "Error: Failed to upload all attachments.");
  // Read again: files whose field is gone have become comments. Comments whose file is lost are left out.
  const comments = getPendingComments(organizationId, workOrderId).filter(
    ({ clientAttachment: file }) => !file || file.attachment,
  );
  if (!record && comments.length === 0) {
    job.setState(null);
    return false;
  }

  job.setState({ step: "SYNCING", error: "" });
  const workOrderData = toSyncData(workOrderId, sent, comments);
  const result = await job.mutate(SyncWorkOrderFieldsDocument, { workOrderId, workOrderData });

  const { success, errors } = result.data?.syncWorkOrderFields ?? {};
  if (success) {
    removeComments(job, comments);
    await job.updateRecord((current) => withoutSent(current, sent));
    job.setState({ step: "SUCCESS" });
    await renewCopy(job);
    return true;
  }
  const [refusal] = errors ?? [];
  if (!refusal) {
    logger.error("Failed to sync for unknown cause", { ...job.ids, result });
    return fail(job, UNEXPECTED);
  }
  logger.error("Failed to sync", { errors, ...job.ids, cause: "serverOrConflict" });
  return fail(job, `Failed to sync: ${refusal.error || "A conflict was found."}`);
}

function fail(job: SyncJob, error: string): false {
  job.setState({ step: "ERRORED", error });
  return false;
}

function removeComments(job: SyncJob, comments: readonly PendingMessage[]): void {
  if (comments.length === 0) return;
  const { organizationId, workOrderId } = job.ids;
  const localIds = comments.map(({ localId }) => localId);
  job.dispatch(
    removePendingMessages({ organizationId, parentId: getCommentThreadId(workOrderId), localIds }),
  );
}
