import { useApolloClient } from "@apollo/client/react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import {
  type IFillWorkOrderFormRowInput,
  IFormRowAttachmentOperation,
  IFormRowType,
} from "#/data/schema.generated";
import { toHeldRow } from "#/offline/shared/heldRow";
import { Analytics } from "#/outside/Analytics";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import { isStoredFile } from "#/procedures/shared/isStoredFile";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import type { DelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { trackFill } from "#/workorders/details/procedure/fillsUnderWay";
import { describeFailure, getTexts, isChanged } from "#/workorders/details/procedure/rowChanges";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/data/details/FillWorkOrderFormValue.generated";
import { WorkOrderDetailsDocument } from "#/workorders/shared/data/details/WorkOrderDetails.generated";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/** How long a row says "Saving" after the answer, in milliseconds. Otherwise the word would only flicker. */
const SAVING_MARK = 1750;

type Row = IWorkOrderFormRowFragment;
type Input = IFillWorkOrderFormRowInput;

interface Options {
  workOrderId: number;
  delayedValues: DelayedValues;
  onBanner: (banner: BannerRecord | null) => void;
}

/** Sends a row's changes to the service. The row shows whether they are being saved or have failed. */
export function useRowSaving({ workOrderId, delayedValues, onBanner }: Options) {
  const [fillRow] = useZLMutation(FillWorkOrderFormValueDocument);
  const client = useApolloClient();
  const tellFailure = useTellFailure(onBanner);

  function send({ id: rowId }: Row, getInput: () => Input | Promise<Input>) {
    const fill = runSingleMutation(
      sendInTurn(`WorkOrderFormRow:${rowId}`, async (context) =>
        fillRow({ variables: { rowId, input: await getInput() }, context }),
      ),
      // Not sooner: a tap on the next row saves this one, and would miss if the rows moved up meanwhile.
      { onSuccess: () => onBanner(null), onError: null },
    );
    return trackFill(workOrderId, fill);
  }

  const tell = (row: Row, errorText: string) =>
    tellFailure({ errorMessage: describeFailure(row, errorText) });

  function fail(row: Row, errorText: string) {
    delayedValues.update(row.id, { state: "ERRORED", errorText });
    tell(row, errorText);
  }

  async function save(row: Row, change: FillRowChange) {
    const { checklistChange } = change;
    const request = { isAnswered: false };
    const isLatest = () => delayedValues.get(row.id)?.request === request;
    const before = delayedValues.get(row.id);
    const texts = { ...getTexts(before ?? {}), ...getTexts(change) };
    const isKnown = !before?.state || before.change?.value === change.value;
    const sentOver = isKnown ? toHeldRow(row) : undefined;
    delayedValues.set(row.id, { ...texts, change, sentOver, request, state: "SAVING" });

    // A checklist is sent item by item. Its whole list is only there to be shown.
    const value = row.type === IFormRowType.Checklist ? checklistChange?.checkValue : texts.value;
    const run = await send(row, () => ({
      value,
      notes: texts.notes,
      checklistOperation: checklistChange?.operation,
    }));
    request.isAnswered = true;
    if (!run.success) {
      const shown = delayedValues.get(row.id);
      if (shown && checklistChange)
        delayedValues.update(row.id, {
          failedItems: [...new Set(shown.failedItems).add(checklistChange.checkValue)],
        });
      if (isLatest()) fail(row, run.errorMessage);
      // A later request carries the row's texts again, but not this item.
      else if (checklistChange) tell(row, run.errorMessage);
      return;
    }
    // The row says "Saving" a moment longer, and the app may end by then.
    delayedValues.keep();
    if (!isLatest()) return;
    Analytics.trackMutation("workorder.fillfield", {
      hasValue: !!change.value,
      hasNotes: !!change.notes,
    });
    setTimeout(() => {
      const shown = delayedValues.get(row.id);
      if (isLatest() && shown?.state === "SAVING")
        delayedValues.set(row.id, shown.isTypedIn ? getTexts(shown) : undefined);
    }, SAVING_MARK);
  }

  /** Without the files that have arrived before, although the answer was lost: they would be added once more. */
  async function leaveOutStored({ id }: Row, operations: AttachmentOperation[]) {
    const { data } = await client.query({
      query: WorkOrderDetailsDocument,
      variables: { id: workOrderId },
      fetchPolicy: "network-only",
    });
    const stored = data?.workOrder?.form?.rows.find((row) => row.id === id)?.valueAttachments;
    return operations.filter(
      ({ operation, attachment }) =>
        operation === IFormRowAttachmentOperation.Remove || !isStoredFile(attachment.originalUrl, stored),
    );
  }

  async function saveFiles(row: Row, operations: AttachmentOperation[]) {
    const shown = delayedValues.get(row.id);
    const hasFailed = shown?.state === "ERRORED";
    if (hasFailed) {
      // The upload takes the row's error away. An answer that had failed must not pass for saved then.
      if (isChanged(row, shown)) void save(row, getTexts(shown));
      else delayedValues.update(row.id, { state: undefined, errorText: undefined });
    }
    const run = await send(row, async () => ({
      attachmentOperations: hasFailed ? await leaveOutStored(row, operations) : operations,
    }));
    if (run.success) delayedValues.forgetFiles(row.id, operations);
    else fail(row, run.errorMessage);
  }

  return { save, saveFiles };
}
