import type { ApolloClient } from "@apollo/client";
import { makeSafePromise } from "#/data/errors/makeSafe";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { noteFailure } from "#/data/graphql/failedOperations";
import { nameInOrganization } from "#/data/graphql/whereabouts";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { hearsOfChanges } from "#/data/graphql/late/missedChanges";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import {
  type IFillWorkOrderFormRowInput,
  type IChecklistOperationInput,
  IFormRowAttachmentOperation,
} from "#/data/schema.generated";
import type { PendingRowData } from "#/data/store/offlineData";
import { isOffline } from "#/data/store/offlineSettings";
import { persistor, store } from "#/data/store/store";
import { getLatestCopy } from "#/offline/shared/getLatestCopy";
import { toHeldRow } from "#/offline/shared/heldRow";
import {
  allowOwnFiles,
  hasAnswer,
  mergeRow,
  withoutArrivedAnswers,
  withoutSentAnswers,
} from "#/offline/shared/rowAnswers";
import { formatAttachmentForMutation, isOnWeb } from "#/data/upload/attachments";
import type { ClientAttachment } from "#/data/upload/ClientAttachment";
import { getUploader } from "#/data/upload/uploader";
import { Analytics } from "#/outside/Analytics";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import { findStoredFile } from "#/procedures/shared/findStoredFile";
import {
  type DelayedValues,
  getShownTexts,
  getTypedBeside,
  whileNoneIsRecorded,
} from "#/workorders/details/procedure/DelayedValues";
import { readRow } from "#/workorders/shared/data/details/readRow";
import {
  describeFailure,
  getFailedItems,
  getTexts,
  type Texts,
  TEXTS,
  toPendingRow,
} from "#/workorders/details/procedure/rowChanges";
import {
  FillWorkOrderFormValueDocument,
  type IFillWorkOrderFormValueMutation,
} from "#/workorders/shared/data/details/FillWorkOrderFormValue.generated";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** How long a row says "Saving" after the answer, in milliseconds. Otherwise the word would only flicker. */
const SAVING_MARK = 1750;

/** The connection may go and the app end before the device's copy is renewed: the old answer would be gone on with. */
const keepAnswer = makeSafePromise("Procedure:keepAnswer", getLatestCopy);

type Row = IWorkOrderFormRowFragment;
interface Options {
  client: ApolloClient;
  delayedValues: DelayedValues;
  tellFailure?: (failure: { errorMessage: string }, show: () => void) => void;
}

const isRemoval = ({ operation }: AttachmentOperation) => operation === IFormRowAttachmentOperation.Remove;

/** Without the files that have arrived before, although the answer was lost: they would be added once more. */
const leaveOutStored = (stored: Row | undefined, operations: AttachmentOperation[]) =>
  operations.filter(
    (operation) => isRemoval(operation) || !findStoredFile(stored?.valueAttachments, operation.attachment),
  );

/** Sends a row's changes to the service. The row shows whether they are being saved or have failed. */
export function getRowSaving({ client, delayedValues, tellFailure }: Options) {
  const { workOrderId } = delayedValues;

  /** An error sends nothing, nor does null: the service has it. `onArrived` is called before the next change leaves. */
  function send(
    { id: rowId }: Row,
    getInput: () => Promise<IFillWorkOrderFormRowInput | { error: string } | null>,
    onArrived?: () => void,
  ) {
    async function request(): Promise<{ data?: IFillWorkOrderFormValueMutation }> {
      const input = await getInput();
      if (!input) return { data: { fillWorkOrderFormRow: { success: true } } };
      if ("error" in input) return { data: { fillWorkOrderFormRow: { success: false, errors: [input] } } };
      const mutation = FillWorkOrderFormValueDocument;
      return noteFailure(mutation, client.mutate({ mutation, variables: { rowId, input } }));
    }
    const fill = sendInTurn(`WorkOrder:${workOrderId}/${rowId}`, async ({ after }) => {
      // What the row holds is known once the change before this one is answered.
      await after;
      const run = await runSingleMutation(request(), {
        onError: null,
        mayBeCutOff: true,
        // Only the alert needs its name: the field and the banner lie on the work order's own screens.
        withScreen: String,
      });
      if (run.success) {
        onArrived?.();
        void keepAnswer(delayedValues.organizationId, workOrderId);
      }
      return run;
    });
    delayedValues.underWay.add(fill);
    return fill.finally(() => delayedValues.underWay.delete(fill));
  }

  function fail(row: Row, errorText: string, isOvertaken = false) {
    delayedValues.update(row.id, { state: "ERRORED", errorText });
    const { workOrder } =
      client.readQuery({ query: WorkOrderDetailsDocument, variables: { id: workOrderId } }) ?? {};
    const isCompleted = workOrder?.canFillProcedure === false && !workOrder.archivedAt;
    // Offline it is recorded, and sent again, as it is once somebody has completed the work order.
    if (isOffline(store.getState()) || isCompleted) return;
    const errorMessage = describeFailure(row, errorText);
    delayedValues.tell(row.id, errorMessage, !!tellFailure);
    // By the time that a file is uploaded, the person may be at another work order.
    const { organizationId } = delayedValues;
    const name = workOrder && nameInOrganization({ name: getWorkOrderName(workOrder), organizationId });
    const told = name ? `${name}: ${errorMessage}` : errorMessage;
    // The press that saves a text may close the screen. On the one below, the banner is also shown.
    tellFailure?.({ errorMessage: told }, () => isOvertaken && showErrorAlert(told));
  }

  /** The row as it is by now. Fails if the service can't be asked: nothing may be sent over what it holds. */
  async function fetchRow({ id }: Row): Promise<Row | undefined> {
    const { data } = await client.query({
      query: WorkOrderDetailsDocument,
      variables: { id: workOrderId },
      fetchPolicy: "network-only",
    });
    return data?.workOrder?.form?.rows.find((row) => row.id === id);
  }

  async function save(row: Row, change: FillRowChange) {
    const { checklistChange: item } = change;
    const isLatest = () => delayedValues.get(row.id)?.change === change;
    const before = delayedValues.get(row.id);
    const seen = before?.seen && [...before.seen, getTexts(change)];
    const texts = { ...getTexts(before ?? {}), ...getTexts(change) };
    // Tried again, it is no longer refused: if the line breaks, it goes out by itself once there is one.
    const unsent = { ...mergeRow(before?.unsent, toPendingRow(row, change)), refusal: undefined };
    const typed = getTypedBeside(change, before);
    delayedValues.set(row.id, { ...texts, typed, change, unsent, seen, state: "SAVING" });

    const isItem = ({ op, value }: IChecklistOperationInput) =>
      op === item?.operation && value === item?.checkValue;
    let left: PendingRowData | undefined;
    let theirs: Texts | undefined;
    async function getInput() {
      // After a lost answer only the service knows what it holds: the change may have arrived, or somebody made another.
      const shown = delayedValues.get(row.id);
      // Nor would the row show what a colleague wrote before the person typed, if the service can't tell of it.
      const isKnown = !shown?.unsent?.attempt && (!shown?.seen || hearsOfChanges());
      const held = toHeldRow((isKnown && readRow(client, row.id)) || (await fetchRow(row)) || row);
      const input = await whileNoneIsRecorded(async () => {
        // Recorded offline by now, or given up.
        const { unsent: waiting, seen: known } = delayedValues.get(row.id) ?? {};
        if (!waiting) return null;
        // What is typed covers what others write there meanwhile. A choice doesn't.
        const isUnseen = (name: (typeof TEXTS)[number]) =>
          waiting[name] !== undefined &&
          known?.[0]?.[name] !== undefined &&
          known.every((texts) => texts[name] !== (held[name] ?? ""));
        const typedOver = TEXTS.some(isUnseen) ? { sent: known?.[0] ?? {}, held: "" } : undefined;
        // First, as an attempt that has left since a colleague wrote there counts theirs as known.
        left = withoutArrivedAnswers({ ...waiting, attempt: typedOver ?? waiting.attempt }, held);
        const { value, notes, checklistOperations = [] } = left;
        if (left.refusal) {
          theirs = { value: held.value ?? "", notes: held.notes ?? "" };
          // In a browser the press that ends the typing may still be under way, and an alert would take it.
          await new Promise((resolve) => void setTimeout(resolve));
          return { error: left.refusal };
        }
        const items = checklistOperations.filter(isItem);
        // Also of a refused answer: it must not go over what a colleague answers from here on.
        left.attempt = { sent: { value, notes, checklistOperations: items }, held: held.version };
        // The answer to a file before it may be lost.
        if (delayedValues.hasUnsentFiles(row.id)) left = allowOwnFiles(left, held);
        delayedValues.update(row.id, { unsent: left });
        if (!hasAnswer(left) || (item && items.length === 0)) return null;
        // A checklist is sent item by item. Its whole list is only there to be shown.
        return item
          ? { value: item.checkValue, notes, checklistOperation: item.operation }
          : { value, notes };
      });
      // If the app ended before that is on the device, it would send this again as if it were new.
      await persistor.flush();
      return input;
    }
    const run = await send(row, getInput, () => {
      // The row says "Saving" a moment longer, and the app may end by then.
      const { unsent: sent } = delayedValues.get(row.id) ?? {};
      const rest = sent && withoutSentAnswers(sent);
      if (rest) delayedValues.update(row.id, { unsent: hasAnswer(rest) ? rest : undefined });
    });
    if (!run.success) {
      // The change after it takes the same texts along, and tells what is wrong with them.
      if (!isLatest()) return;
      const { seen: known } = delayedValues.get(row.id) ?? {};
      if (known && theirs) delayedValues.update(row.id, { seen: [...known, theirs] });
      // A refused answer can't have arrived.
      if (left && !run.isUnanswered)
        delayedValues.update(row.id, { unsent: { ...left, refusal: run.errorMessage } });
      fail(row, run.errorMessage, !!known && !!theirs);
      return;
    }
    if (!isLatest()) return;
    // The row's texts went along, but not the items whose own requests have failed.
    for (const each of getFailedItems(change, delayedValues.get(row.id)?.unsent)) void save(row, each);
    Analytics.trackMutation("workorder.fillfield", {
      hasValue: !!change.value,
      hasNotes: !!change.notes,
    });
    setTimeout(() => {
      // Also where a file has failed meanwhile: sent again with it, the answer would go over a colleague's.
      if (isLatest() && !delayedValues.get(row.id)?.unsent) delayedValues.settle(row.id);
    }, SAVING_MARK);
  }

  /** A file that was picked offline still lies on the device if there was no room to record it. */
  async function upload({ id }: Row, operation: AttachmentOperation): Promise<AttachmentOperation> {
    const { originalUrl: uri, fileName, mimeType } = operation.attachment;
    if (isRemoval(operation) || !uri || isOnWeb(uri)) return operation;
    const { response } = await getUploader()({ uri, name: fileName ?? "", type: mimeType ?? undefined });
    const result = await response;
    const hold = (file: ClientAttachment): ClientAttachment =>
      file.attachment?.originalUrl === uri
        ? { ...file, attachment: { ...file.attachment, ...result } }
        : file;
    delayedValues.files.set(id, delayedValues.files.get(id).map(hold));
    return { ...operation, attachment: result };
  }

  async function saveFiles(row: Row, operations: AttachmentOperation[]) {
    const shown = delayedValues.get(row.id);
    const hasFailed = shown?.state === "ERRORED";
    if (hasFailed) {
      // The upload takes the row's error away. An answer that had failed must not pass for saved then.
      if (shown.change) void save(row, getShownTexts(shown));
      else delayedValues.update(row.id, { state: undefined, errorText: undefined });
    }
    let sent = operations;
    async function getInput() {
      sent = await Promise.all(operations.map((operation) => upload(row, operation)));
      // After a lost answer only the service knows what it holds.
      const mayHold = hasFailed || delayedValues.get(row.id)?.unsent?.attempt;
      const held = mayHold ? await fetchRow(row) : undefined;
      const { unsent } = delayedValues.get(row.id) ?? {};
      if (unsent && held) delayedValues.update(row.id, { unsent: allowOwnFiles(unsent, toHeldRow(held)) });
      const attachmentOperations = leaveOutStored(held, sent).map(({ attachment, ...operation }) => ({
        ...operation,
        attachment: formatAttachmentForMutation(attachment),
      }));
      return { attachmentOperations };
    }
    const run = await send(row, getInput, () => delayedValues.forgetFiles(row.id, sent));
    // Otherwise they are recorded offline by now, or the person has removed them.
    if (!run.success && delayedValues.hasUnsentFiles(row.id)) fail(row, run.errorMessage);
  }

  return { save, saveFiles };
}
