import { CombinedGraphQLErrors } from "@apollo/client";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import type { IWorkOrderSyncData } from "#/data/schema.generated";
import { updateSyncingAttachment } from "#/data/store/offlineSyncing";
import { removePendingMessages } from "#/data/store/pendingMessages";
import { store } from "#/data/store/store";
import { withThreadLock } from "#/messaging/shared/withThreadLock";
import { getCommentThreadId, getPendingComments } from "#/offline/pending/pendingComments";
import { readPendingWorkOrder } from "#/offline/pending/pendingRecords";
import { renewCopy } from "#/offline/sync/renewCopy";
import { changeRow } from "#/offline/sync/rowFiles";
import { noteSent, withoutArrived, withoutSent } from "#/offline/sync/sentOver";
import { fetchServiceState } from "#/offline/sync/serviceState";
import { joinSyncData, toSyncData } from "#/offline/sync/syncData";
import { SyncJob } from "#/offline/sync/SyncJob";
import { SyncWorkOrderFieldsDocument } from "#/offline/sync/SyncWorkOrderFields.generated";
import { uploadPendingAttachments } from "#/offline/sync/uploadPendingAttachments";
import { logger } from "#/outside/logger";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";

const UNEXPECTED = "Error: Failed to sync, unexpected error.";

class UnexpectedAnswer extends Error {}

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
      if (error instanceof UnexpectedAnswer) return fail(job, UNEXPECTED);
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
    removeComments(
      job,
      getPendingComments(organizationId, workOrderId).map(({ localId }) => localId),
    );
    await job.note(() => null);
    job.setState(null);
    const uploads = store.getState().offlineSyncing.attachmentData[organizationId]?.[workOrderId] ?? {};
    for (const attachmentId of Object.keys(uploads))
      job.dispatch(updateSyncingAttachment({ ...job.ids, attachmentId, attachment: null }));
  });

async function send(job: SyncJob): Promise<boolean> {
  const { organizationId, workOrderId } = job.ids;
  const getComments = () => getPendingComments(organizationId, workOrderId);
  const record = await readPendingWorkOrder(organizationId, workOrderId);
  if (job.isOver || (!record && getComments().length === 0)) {
    job.setState(null);
    return false;
  }

  job.setState({ step: "SYNCING", error: "" });
  const state = record ? await fetchServiceState(job) : null;
  if (record && !state) return fail(job, "Failed to sync: The work order could not be found.");
  const { timeEntries: times = [] } = record ?? {};
  const unlogged = times.length > 0 ? await getUnlogged(job, workOrderId, times) : [];
  const unsent =
    state &&
    (await job.note((current) => {
      const timeEntries = [...unlogged, ...(current.timeEntries ?? []).slice(times.length)];
      return withoutArrived({ ...current, timeEntries }, state);
    }));
  const refusals = await uploadPendingAttachments(job, state, unsent ?? {});
  if (!refusals) return fail(job, "Error: Failed to upload all attachments.");

  // Read again: files whose field is gone have become comments. Comments whose file is lost are left out.
  const comments = getComments().filter(({ clientAttachment: file }) => !file || file.attachment);
  const noted = state && (await job.note((current) => noteSent(current, record ?? {}, state)));
  const parts = toSyncData(workOrderId, { ...noted, timeEntries: unlogged }, comments);
  if (!record && parts.length === 0) {
    job.setState(null);
    return false;
  }
  job.setState({ step: "SYNCING", error: "" });
  if (parts.length > 0) refusals.push(...(await deliver(job, parts)));
  else if (noted) await job.note((current) => withoutSent(current, {}));

  await renewCopy(job);
  const [refusal] = refusals;
  if (refusal !== undefined) return fail(job, `Failed to sync: ${refusal || "A conflict was found."}`);
  job.setState({ step: "SUCCESS" });
  return true;
}

/** Sends the parts in one request. If the service refuses that, each half by itself, until only what it refuses is left. */
async function deliver(job: SyncJob, parts: readonly IWorkOrderSyncData[]): Promise<string[]> {
  const { workOrderId } = job.ids;
  const workOrderData = joinSyncData(parts);
  const result = await job.mutate(SyncWorkOrderFieldsDocument, { workOrderId, workOrderData });
  const { success, errors } = result.data?.syncWorkOrderFields ?? {};
  if (success) {
    removeComments(job, workOrderData.comments?.map(({ clientId }) => clientId ?? "") ?? []);
    await job.note((record) => withoutSent(record, workOrderData));
    return [];
  }
  if (!errors?.length) {
    logger.error("Failed to sync for unknown cause", { ...job.ids, result });
    throw new UnexpectedAnswer();
  }
  if (parts.length > 1) {
    const middle = Math.ceil(parts.length / 2);
    return [...(await deliver(job, parts.slice(0, middle))), ...(await deliver(job, parts.slice(middle)))];
  }

  logger.error("Failed to sync", { errors, ...job.ids, cause: "serverOrConflict" });
  const refusal = errors[0]?.error ?? "";
  for (const { clientId } of workOrderData.comments ?? [])
    job.changeComment(clientId ?? "", { status: "ERRORED" });
  for (const { rowId } of workOrderData.formRows ?? [])
    await changeRow(job, rowId ?? 0, (row) => ({ ...row, refusal }));
  return [refusal];
}

function fail(job: SyncJob, error: string): false {
  job.setState({ step: "ERRORED", error });
  return false;
}

function removeComments(job: SyncJob, localIds: string[]): void {
  const { organizationId, workOrderId } = job.ids;
  const parentId = getCommentThreadId(workOrderId);
  if (localIds.length > 0) job.dispatch(removePendingMessages({ organizationId, parentId, localIds }));
}
