import { IChecklistOperation, type IFormRowType } from "#/data/schema.generated";
import type { PendingRowData } from "#/data/store/offlineData";
import { type PendingMessage, upsertPendingMessage } from "#/data/store/pendingMessages";
import { persistor } from "#/data/store/store";
import { showStored } from "#/i18n/dates";
import { getCommentThreadId } from "#/offline/pending/pendingComments";
import { withoutAnswers } from "#/offline/shared/rowAnswers";
import type { SyncJob } from "#/offline/sync/SyncJob";

const CHECKED = "✓";

/** The answers that don't read as they are stored. */
const toText: Partial<Record<IFormRowType, (value: string) => string>> = {
  CHECK: () => CHECKED,
  DATE: showStored,
};

/** Somebody has removed the field: what was answered there goes to the comments, as its files do. */
export async function moveAnswerToComments(job: SyncJob, rowId: number, row: PendingRowData): Promise<void> {
  const { cachedType, label, value, notes, checklistOperations = [], filledAt } = row;
  const read = (cachedType && toText[cachedType]) ?? String;
  const items = checklistOperations.filter(({ op }) => op === IChecklistOperation.Add);
  const texts = [value && read(value), ...items.map((item) => `${CHECKED} ${item.value}`), notes].filter(
    Boolean,
  );
  if (texts.length > 0)
    await sendAsComment(job, { localId: `${rowId} ${filledAt}`, content: [label, ...texts].join("\n") });
  await job.noteRow(rowId, (current) => ({
    ...current,
    ...withoutAnswers(current, row),
    refusal: undefined,
  }));
}

/** For what its field doesn't take: it may be gone, or closed. */
export async function sendAsComment(
  job: SyncJob,
  content: Pick<PendingMessage, "localId"> & Partial<PendingMessage>,
): Promise<void> {
  const { organizationId, workOrderId } = job.ids;
  const message: PendingMessage = {
    createdAt: new Date().toISOString(),
    status: "PRISTINE",
    content: "",
    clientAttachment: null,
    ...content,
  };
  job.dispatch(upsertPendingMessage({ organizationId, parentId: getCommentThreadId(workOrderId), message }));
  await persistor.flush();
}
