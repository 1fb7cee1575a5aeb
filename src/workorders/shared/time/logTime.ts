import { appActions } from "#/data/appActions";
import { offlineUserErrorMessage } from "#/data/errors/errorKinds";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { Errand } from "#/data/graphql/Errand";
import { type Note, sendSameInTurn } from "#/data/graphql/late/sendSameInTurn";
import { refetchShown } from "#/data/graphql/refetchShown";
import { type MutationFailure, runSingleMutation } from "#/data/graphql/runSingleMutation";
import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { getAuthUser } from "#/data/storage/sessionValues";
import { isOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import type { TimeAttempt } from "#/data/store/workOrderTimeForm";
import { describeDeletion2 } from "#/i18n/archiving";
import { getLabels } from "#/i18n/entityLabels";
import { formatDuration2 } from "#/i18n/durations";
import { i18n } from "#/i18n/i18n";
import { recordChange } from "#/offline/shared/recordChange";
import { renewCopy } from "#/offline/shared/renewCopy";
import { Analytics } from "#/outside/Analytics";
import { withLock } from "#/platform/storage/withLock";
import {
  CreateWorkOrderTimeDocument,
  type ICreateWorkOrderTimeMutation,
} from "#/workorders/shared/time/CreateWorkOrderTime.generated";
import { getUnlogged } from "#/workorders/shared/time/getUnlogged";
import { TimedWorkOrderQueryDocument } from "#/workorders/shared/time/stopwatch/TimedWorkOrderQuery.generated";

interface SentTime {
  data?: ICreateWorkOrderTimeMutation;
}

interface Options {
  /** Names the screen in reports. */
  from: string;
  /** The work order's. */
  organizationId?: number;
  /** Keeps the note for the next attempt with the entry that was typed in, until that goes: the app may end in between. */
  onSend?: (attempt?: TimeAttempt) => void;
  /** Offered to the person if the service refuses the time. */
  onDiscard?: () => void;
}

/** For what has arrived although no answer came, which would have brought the new totals. */
function makeAnswer(): SentTime {
  void refetchShown();
  return { data: { createWorkOrderTime: { success: true } } };
}

/**
 * Logs time once, however often it is tried, and on its own work order, whichever organization is open. The person
 * has been told of a failure. Offline, people's own time waits on the device.
 */
export async function logTime(
  entry: IWorkOrderTimeInput & { attempt?: TimeAttempt },
  { from, organizationId = getCurrentOrganizationId() ?? 0, onSend, onDiscard }: Options,
): Promise<{ success: boolean }> {
  const { workOrderId, userId, type } = entry;
  const errand = new Errand(organizationId);
  const mustWait = isOffline(store.getState());
  const isOwn = !userId || userId === (await getAuthUser())?.user?.id;
  if (mustWait && isOwn)
    return { success: await recordChange(organizationId, workOrderId, () => ({ timeEntry: entry })) };

  async function send(note: Note<TimeAttempt>): Promise<SentTime> {
    if (mustWait) throw new Error(offlineUserErrorMessage);
    onSend?.(note.attempt);
    const [unlogged] = await getUnlogged(errand, workOrderId, [{ ...entry, ...note }], ({ duration }) =>
      appActions.askWhetherToReplace(formatDuration2(i18n, duration)),
    );
    if (!unlogged) return makeAnswer();
    const { attempt, ...workOrderTime } = unlogged;
    note.attempt = attempt;
    onSend?.(attempt);
    try {
      return await errand.mutate(CreateWorkOrderTimeDocument, {
        input: { workOrderTime },
        timeSummariesFilters: { type },
        filters: userId ? { userId } : undefined,
      });
    } catch (error) {
      // If this gets no answer either, the next try asks again.
      const [missing] = await getUnlogged(errand, workOrderId, [unlogged]).catch(() => [unlogged]);
      if (missing) throw error;
      return makeAnswer();
    }
  }

  /** The service only says that the person isn't allowed to. */
  async function getDeletion(): Promise<string | undefined> {
    const { workOrder } = await errand.query(TimedWorkOrderQueryDocument, { id: workOrderId });
    return workOrder?.archivedAt ? describeDeletion2(i18n, "workOrder", getLabels().workOrder) : undefined;
  }

  async function tell(failure: MutationFailure<unknown>): Promise<void> {
    const deletion = failure.refusal ? await getDeletion().catch(() => undefined) : undefined;
    if (errand.isOver) return;
    const told = deletion ? { errorMessage: deletion } : failure;
    if (!onDiscard || !failure.refusal) return showMutationFailure(told);
    const discard = { text: i18n.t("actions.discard"), style: "destructive", onPress: onDiscard } as const;
    // Or nobody would know what they discard.
    const title = formatDuration2(i18n, entry.duration);
    showMutationFailure({ ...told, title }, [discard, { text: "OK" }]);
  }

  const { attempt: last, ...time } = entry;
  const pending = sendSameInTurn([time], last, (note) => withLock(`time:${workOrderId}`, () => send(note)));
  const run = await runSingleMutation(pending, {
    addsTo: workOrderId,
    defaultError: "Couldn't log time. Please try again.",
    onError: (failure) => void tell(failure),
  });
  if (run.success) {
    void renewCopy({ organizationId, workOrderId }, { timeEntries: [entry] });
    Analytics.trackMutation("workOrderTime.create", {
      workOrderTimeId: run.data.workOrderTime?.id,
      hasDescription: !!entry.description,
      hasHourlyRate: typeof entry.hourlyRate === "number",
      hasUserId: !!userId,
      isStopwatch: !!entry.startTime,
      from,
    });
  }
  return run;
}
