import { CombinedGraphQLErrors } from "@apollo/client";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { storeChange } from "#/data/graphql/late/lateAnswers";
import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { whenAdded } from "#/data/graphql/runSingleMutation";
import { type IWorkOrderSyncData, IWorkOrderStatus } from "#/data/schema.generated";
import { type SyncState, updateSyncingAttachment } from "#/data/store/offlineSyncing";
import { UNSENT_ANSWERS } from "#/data/store/otherForm";
import { store } from "#/data/store/store";
import { i18n } from "#/i18n/i18n";
import { removeMessage } from "#/messaging/shared/outbox";
import { getCachedWorkOrderDetails } from "#/offline/files/cachedFiles";
import { getCommentThreadId, getPendingComments, resendComments } from "#/offline/pending/pendingComments";
import { readPendingWorkOrder } from "#/offline/pending/pendingRecords";
import { addStatusToCopy } from "#/offline/shared/addStatusToCopy";
import { addToCopy } from "#/offline/shared/addToCopy";
import { getRefusedFiles } from "#/offline/shared/offlineRowFiles";
import { getShared, hasAnswer, mergeAnswers } from "#/offline/shared/rowAnswers";
import { renewCopy } from "#/offline/shared/renewCopy";
import { sendRowFiles } from "#/offline/sync/rowFiles";
import { moveTimesToComments } from "#/offline/sync/sendAsComment";
import { noteSent, noteStatusSent, withoutArrived, withoutSent } from "#/offline/sync/attempt";
import { fetchServiceState, type ServiceState } from "#/offline/sync/serviceState";
import { joinSyncData, toSyncData } from "#/offline/sync/syncData";
import { NotNoted, SyncJob } from "#/offline/sync/SyncJob";
import { SyncWorkOrderFieldsDocument } from "#/offline/sync/SyncWorkOrderFields.generated";
import { tellOfChanges } from "#/offline/sync/tellOfChanges";
import { logger } from "#/outside/logger";
import { withLock } from "#/platform/storage/withLock";
import { getRowFragment } from "#/workorders/shared/data/details/readRow";

const UNEXPECTED = "Error: Failed to sync, unexpected error.";
/** Somebody has deleted it, or the person can't see it any more. */
export const NOT_FOUND = "Failed to sync: The work order could not be found.";

class UnexpectedAnswer extends Error {}

/** A second attempt waits for the first, and finds only what that one has left. */
const inTurn = <Result>(job: SyncJob, work: (job: SyncJob) => Promise<Result>): Promise<Result> =>
  withLock(`sync:${job.ids.workOrderId}`, () => work(job));

/** The attempts that haven't begun. */
const waiting = new Map<string, { job: SyncJob; outcome: Promise<boolean> }>();

/** Sends what was done offline to a work order. True if it has arrived; a failure stands in its sync state. */
export function syncPendingWorkOrder(
  organizationId: number,
  workOrderId: number,
  { isQuiet = false } = {},
): Promise<boolean> {
  const key = `${workOrderId} ${isQuiet}`;
  const next = waiting.get(key);
  // It will find all that is recorded by now. Where the connection comes and goes, they would pile up.
  if (next && !next.job.isOver) return next.outcome;
  const job = new SyncJob({ organizationId, workOrderId }, isQuiet);
  const outcome = inTurn(job, () => {
    if (waiting.get(key)?.job === job) waiting.delete(key);
    return send(job).catch((error: unknown) => {
      if (error instanceof UnexpectedAnswer) return fail(job, UNEXPECTED);
      if (error instanceof NotNoted) return fail(job, i18n.t("offline-syncing::couldNotSave"));
      if (CombinedGraphQLErrors.is(error)) {
        logger.error("Failed to sync", { errors: error.errors, ...job.ids, cause: "graphql" });
        return fail(job, UNEXPECTED);
      }
      logErrorAndGetMessage(error, { from: "syncPendingWorkOrder", ...job.ids, cause: "network" });
      return fail(job, "Error: Failed to sync due to network issues.");
    });
  });
  waiting.set(key, { job, outcome });
  return outcome;
}

/** Forgets the work order's changes and comments without sending them. */
export const dropPendingWorkOrder = (organizationId: number, workOrderId: number): Promise<void> =>
  inTurn(new SyncJob({ organizationId, workOrderId }), async (job) => {
    const thread = { organizationId, parentId: getCommentThreadId(workOrderId) };
    for (const { localId } of getPendingComments(organizationId, workOrderId)) removeMessage(thread, localId);
    await job.note(() => ({}));
    job.setState(null);
    const uploads = store.getState().offlineSyncing.attachmentData[organizationId]?.[workOrderId] ?? {};
    for (const attachmentId of Object.keys(uploads))
      job.dispatch(updateSyncingAttachment({ ...job.ids, attachmentId, attachment: null }));
  });

async function send(job: SyncJob): Promise<boolean> {
  const { organizationId, workOrderId } = job.ids;
  // This much is sent. What the person does from here on waits for the next time.
  const record = await readPendingWorkOrder(organizationId, workOrderId);
  if (!record || job.isOver) {
    job.setState(null);
    return false;
  }

  const { error } = store.getState().offlineSyncing.syncData[organizationId]?.[workOrderId] ?? {};
  job.setState({ step: "SYNCING", error: "" });
  // The service tells of each file and comment that arrives, which renews the copy.
  const known = await getCachedWorkOrderDetails(organizationId, workOrderId);
  // What was sent before the person went offline may arrive only now, and would go over what they have done since.
  await Promise.all([whenAdded(workOrderId), whenAnswered(`WorkOrder:${workOrderId}/`)]);
  const state = await fetchServiceState(job, record);
  if (!state) return fail(job, NOT_FOUND);
  // They were refused as long as the work order was deleted.
  if (error === NOT_FOUND) resendComments(organizationId, workOrderId, { isAsked: false });
  // If the connection goes again, the record no longer tells of a status that is left out.
  await addStatusToCopy(organizationId, state.workOrder);
  const unsent = await job.note((current) => withoutArrived(current, record, state));

  const { status } = unsent;
  if (state.takesStatus && !state.takesAnswers && status && status !== IWorkOrderStatus.Done) {
    // Finished work takes no files into its procedure before it is open again.
    const reopening: Outcome = { refusals: [], loggedTimes: 0 };
    await job.note((current) => noteStatusSent(current, status, state));
    await deliver(job, state, [{ status }], reopening);
    state.takesAnswers = reopening.refusals.length === 0;
    if (state.takesAnswers) await addToCopy(organizationId, workOrderId, { status });
  }

  const isNewlyDone = record.status === IWorkOrderStatus.Done && !record.attempt;
  const isTold = isNewlyDone && (await tellOfChanges(job, state, known));
  const refusals = await sendRowFiles(job, state, unsent, record);
  if (!refusals) {
    fail(job, "Error: Failed to upload all attachments.");
    // The next attempt tells only of what changes from here on.
    if (isTold) await renewCopy(job.ids);
    return false;
  }
  job.setState({ step: "SYNCING", error: "" });
  const noted = await job.note((current) => noteSent(current, record, state));
  const rows = Object.values(noted.procedureData ?? {});
  const waiting = rows.flatMap((row) => [row, ...getRefusedFiles(row)]);
  // The rest, such as a colleague's long text, stands in the field alone: a banner would cover the way there.
  refusals.push(...waiting.flatMap(({ refusal }) => refusal?.split("\n", 1) ?? []));
  const isDone = noted.status === IWorkOrderStatus.Done;
  const doneWaits = i18n.t("offline-syncing::doneWaits");
  // The person may be correcting online what was refused before.
  if (isDone && `${UNSENT_ANSWERS}${workOrderId}` in store.getState().otherForm) refusals.push(doneWaits);
  const sent = { ...noted, timeEntries: state.unlogged };
  const outcome = { refusals, loggedTimes: 0 };
  await deliver(job, state, toSyncData(workOrderId, sent, state), outcome);
  await job.note((current) => ({
    ...current,
    timeEntries: current.timeEntries?.slice(outcome.loggedTimes),
  }));

  const [refusal] = refusals;
  const reasons = new Set([refusal || "A conflict was found.", ...(isDone ? [doneWaits] : [])]);
  if (refusal === undefined) job.setState({ step: "SUCCESS" });
  else {
    const failure = `Failed to sync: ${[...reasons].join("\n")}`;
    fail(job, failure, "HAS_CONFLICT");
    // Only the organization's own screens show that, and the person may not come back there for days.
    if (failure !== error && organizationId !== getCurrentOrganizationId())
      await job.tell([i18n.t("offline-syncing::couldNotSync"), ...reasons].join("\n"));
  }
  // What was refused is still in the record, which is shown over the copy.
  await renewCopy(job.ids, sent);
  return refusal === undefined;
}

interface Outcome {
  refusals: string[];
  /**
   * How many time entries have arrived. They lead the record until all are settled: if a later one gets no answer, the next
   * attempt must know which of those that look alike are accounted for.
   */
  loggedTimes: number;
}

/**
 * Sends the parts in one request. If it is refused, each half by itself, until only what the service refuses is left: that
 * is added to the refusals. As long as there are any, the work order isn't completed: it would take no corrections.
 */
async function deliver(
  job: SyncJob,
  state: ServiceState,
  offered: readonly IWorkOrderSyncData[],
  outcome: Outcome,
): Promise<void> {
  const { workOrderId } = job.ids;
  const parts = offered.filter(
    ({ status }) => status !== IWorkOrderStatus.Done || outcome.refusals.length === 0,
  );
  if (parts.length === 0) return void (await job.note((record) => withoutSent(record, {})));
  const workOrderData = joinSyncData(parts);
  const result = await job.mutate(
    SyncWorkOrderFieldsDocument,
    { workOrderId, workOrderData },
    (cache, { data }) => {
      if (!data?.syncWorkOrderFields?.success) return;
      // On a slow line, screens would show what was there before for a while. Files went ahead, and made it look newer.
      const { status } = workOrderData;
      const id = cache.identify({ __typename: "WorkOrder", id: workOrderId }) ?? "";
      if (status) storeChange([id], () => cache.modify({ id, fields: { status: () => status } }));
      for (const { rowId, input, offlineFilledAt } of workOrderData.formRows ?? []) {
        const place = getRowFragment(cache, rowId ?? 0);
        const { filledAt: replacedAt = "" } = state.rows.get(rowId ?? 0) ?? {};
        storeChange([place.id ?? ""], () =>
          cache.updateFragment(place, (row) =>
            // Otherwise somebody has answered since.
            row && (row.filledAt ?? "") <= replacedAt
              ? { ...mergeAnswers(row, input ?? {}), filledAt: offlineFilledAt ?? row.filledAt }
              : row,
          ),
        );
      }
    },
  );
  const { success, errors } = result.data?.syncWorkOrderFields ?? {};
  if (success) {
    await job.note((record) => withoutSent(record, workOrderData));
    outcome.loggedTimes += workOrderData.times?.length ?? 0;
    return;
  }
  if (!errors?.length) {
    logger.error("Failed to sync for unknown cause", { ...job.ids, result });
    throw new UnexpectedAnswer();
  }
  if (parts.length > 1) {
    const middle = Math.ceil(parts.length / 2);
    await deliver(job, state, parts.slice(0, middle), outcome);
    return deliver(job, state, parts.slice(middle), outcome);
  }

  // Of a row's file, which has arrived by itself, only the moment was refused.
  if (workOrderData.formRows?.every(({ input }) => !hasAnswer(input ?? {})))
    return void (await job.note((record) => withoutSent(record, workOrderData)));

  logger.error("Failed to sync", { errors, ...job.ids, cause: "serverOrConflict" });
  const refusal = errors[0]?.error ?? "";
  if (workOrderData.times) return moveTimesToComments(job, workOrderData.times, outcome.loggedTimes, refusal);
  for (const { rowId } of workOrderData.formRows ?? [])
    // The person may have changed the answer meanwhile, or given it up.
    await job.noteRow(rowId ?? 0, (row) =>
      hasAnswer(getShared(row, row.attempt?.sent)) ? { ...row, refusal } : row,
    );
  outcome.refusals.push(refusal);
}

function fail(job: SyncJob, error: string, step: SyncState["step"] = "ERRORED"): false {
  job.setState({ step, error });
  return false;
}
