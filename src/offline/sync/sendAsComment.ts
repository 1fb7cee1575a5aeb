import { IChecklistOperation, type IWorkOrderStatus, type IWorkOrderSyncTime } from "#/data/schema.generated";
import type { PendingRowData } from "#/data/store/offlineData";
import {
  type PendingMessage,
  removePendingMessages,
  upsertPendingMessage,
} from "#/data/store/pendingMessages";
import { persistor } from "#/data/store/store";
import { formatDateTime } from "#/i18n/dates";
import { formatDuration2 } from "#/i18n/durations";
import { i18n } from "#/i18n/i18n";
import { getCommentThreadId } from "#/offline/pending/pendingComments";
import type { HeldRow } from "#/offline/shared/heldRow";
import { CHECKED, getMissing, showAnswer, withoutAnswers } from "#/offline/shared/rowAnswers";
import type { SyncJob } from "#/offline/sync/SyncJob";
import { getUuid } from "#/platform/runtime/getUuid";
import { MAX_DESCRIPTION_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { getTranslatedWorkOrderStatus } from "#/workorders/shared/status/statuses";
import { getTimeTypeLabel2 } from "#/workorders/shared/time/timeTypes";

/** Also for what was taken back. */
export const UNCHECKED = "✗";

/**
 * Names what its field doesn't take, and the moment at which it was given. The comment bears that of its arrival: a "PASS"
 * from before a colleague's "FAIL" would pass for a later one.
 */
export const nameAnswer = ({ label = "", filledAt }: PendingRowData): string =>
  filledAt ? `${label} (${formatDateTime(filledAt)})` : label;

/** Somebody has removed or closed the field: what was answered there goes to the comments, as its files do. */
export async function moveAnswerToComments(
  job: SyncJob,
  rowId: number,
  row: PendingRowData,
  held: Pick<HeldRow, "value" | "notes"> = { value: null, notes: null },
): Promise<void> {
  const { value, notes, checklistOperations = [] } = getMissing(row, held);
  const items = checklistOperations.map(
    ({ op, value: item }) => `${op === IChecklistOperation.Add ? CHECKED : UNCHECKED} ${item}`,
  );
  const answer = value !== undefined && (value ? showAnswer(row, value) : UNCHECKED);
  // By itself, the sign would stand for the answer: a "PASS" would pass for failed.
  const texts = [answer, ...items, notes === "" ? `${UNCHECKED} ${held.notes}` : notes].filter(Boolean);
  if (texts.length > 0)
    await sendAsComment(job, {
      localId: `${rowId} ${row.filledAt}`,
      content: [nameAnswer(row), ...texts].join("\n"),
    });
  await job.noteRow(rowId, (current) => ({
    ...current,
    ...withoutAnswers(current, row),
    refusal: undefined,
  }));
}

/** The person only reports by now. If it waited, it would go over what their colleagues have set by then. */
export async function moveStatusToComments(job: SyncJob, status: IWorkOrderStatus): Promise<void> {
  const content = `${i18n.t("componentLabels.status")}: ${getTranslatedWorkOrderStatus(i18n, status)}`;
  await sendAsComment(job, { localId: `${job.ids.workOrderId} ${status}`, content });
  await job.note((record) => ({ ...record, status: undefined }));
}

/**
 * The service takes this time from nobody, or no longer from this person: others can read it, and log it. `index` is its
 * place in the record.
 */
export async function moveTimesToComments(
  job: SyncJob,
  times: readonly IWorkOrderSyncTime[],
  index: number,
  reason: string,
): Promise<void> {
  const entries = times.flatMap(({ input }) => input?.workOrderTime ?? []);
  const lines = entries.flatMap(({ type, duration, startTime, description }) => {
    const time = `${getTimeTypeLabel2(i18n, type)}: ${formatDuration2(i18n, duration)}`;
    return [startTime ? `${time} (${formatDateTime(startTime)})` : time, description];
  });
  const content = [i18n.t("offline-syncing::timeWasRefused", { reason }), ...lines]
    .filter(Boolean)
    .join("\n");
  await sendAsComment(job, { localId: getUuid(), content });
  await job.note((record) => ({
    ...record,
    timeEntries: record.timeEntries?.toSpliced(index, times.length),
  }));
  await job.tell(content);
}

/** What the service takes as one message, up to the end of a word. */
const PIECE = new RegExp(
  `[^]{1,${MAX_DESCRIPTION_CHAR_LIMIT}}(?!\\S)|[^]{1,${MAX_DESCRIPTION_CHAR_LIMIT}}`,
  "g",
);

/** For what its field doesn't take: it may be gone, or closed. Fails if the device can't keep it until it is sent. */
export async function sendAsComment(
  job: SyncJob,
  { localId, content = "", ...rest }: Pick<PendingMessage, "localId"> & Partial<PendingMessage>,
): Promise<void> {
  const { organizationId, workOrderId } = job.ids;
  const messages = (content.trim().match(PIECE) ?? [""]).map((piece, index): PendingMessage => ({
    createdAt: new Date().toISOString(),
    status: "PRISTINE",
    clientAttachment: null,
    ...rest,
    localId: index > 0 ? `${localId} ${index}` : localId,
    content: piece,
  }));
  const thread = { organizationId, parentId: getCommentThreadId(workOrderId) };
  for (const message of messages) job.dispatch(upsertPendingMessage({ ...thread, message }));
  if (await persistor.flush()) {
    job.hasCommented = true;
    return;
  }
  job.dispatch(removePendingMessages({ ...thread, localIds: messages.map((message) => message.localId) }));
  throw new Error("The device has no room for the comment.");
}
