import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import type { PendingRowData } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import { useToastState } from "#/data/store/toast";
import type { LocalFile } from "#/data/upload/LocalFile";
import { useTranslation } from "#/i18n/i18n";
import { keepRowFile } from "#/offline/shared/offlineRowFiles";
import { mergeAnswers, mergeRow, takesAnswer } from "#/offline/shared/rowAnswers";
import type { AttachmentOperation, FillRowChange, FillRowProps } from "#/procedures/shared/fillRowProps";
import { finishTyping } from "#/procedures/shared/typing";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import {
  getDelayedValues,
  getShownTexts,
  getTypedBeside,
} from "#/workorders/details/procedure/DelayedValues";
import { readRow } from "#/workorders/shared/data/details/readRow";
import {
  getFailedItems,
  getStoredTexts,
  getTexts,
  isChanged,
  TEXTS,
  toPendingRow,
} from "#/workorders/details/procedure/rowChanges";
import { getRowRecording } from "#/workorders/details/procedure/rowRecording";
import { getRowSaving } from "#/workorders/details/procedure/rowSaving";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";
import { nameRows } from "#/workorders/shared/nameRows";

interface Options {
  workOrderId: number;
  rows: readonly IWorkOrderFormRowFragment[];
  isOffline: boolean;
  focusedRowId?: number;
  onFocusRow: (rowId: number) => void;
  forgetRefused: (rowId: number) => void;
}

/** Until an answer is refused, nobody knows whether the service has it, or will. */
const mayArrive = (unsent?: PendingRowData) => !!unsent && !unsent.refusal;

/** Saves each row by itself, as soon as the person is done with it. The handlers keep their identity. */
export function useRowFilling({
  workOrderId,
  rows,
  isOffline,
  focusedRowId,
  onFocusRow,
  forgetRefused,
}: Options) {
  const { t } = useTranslation();
  const { showToast } = useToastState();
  const [delayedValues] = useState(() => getDelayedValues(workOrderId));
  const client = useApolloClient();
  // The banner comes from `delayedValues`: answers are also sent again without this screen.
  const tellFailure = useTellFailure(() => undefined);
  const { save, saveFiles } = isOffline
    ? getRowRecording(delayedValues)
    : getRowSaving({ client, delayedValues, tellFailure });

  /** What was just recorded or heard of may not be drawn yet. */
  function readLatest(rowId: number) {
    if (!isOffline) return readRow(client, rowId);
    const row = rows.find(({ id }) => id === rowId);
    const { pendingData } = store.getState().offlineData;
    const { procedureData } = pendingData[delayedValues.organizationId]?.[workOrderId] ?? {};
    return row && mergeAnswers(row, procedureData?.[rowId] ?? {});
  }

  const onChange = useMemoizedCallback((rowId: number, change: FillRowChange) => {
    onFocusRow(rowId);
    const shown = delayedValues.get(rowId);
    const { typed, seen: [begun, ...later] = [] } = shown ?? {};
    const row = readLatest(rowId);
    // A list or calendar has covered what a colleague answered meanwhile.
    const value = (shown ? undefined : change.before) ?? row?.value;
    const now = row && getStoredTexts({ ...row, value }, change);
    const seen = [{ ...now, ...begun }, ...later];
    delayedValues.update(rowId, {
      typed: { ...typed, ...getTexts(change) },
      typedFault: change.fault,
      seen,
    });
  });

  const onCommitChange = useMemoizedCallback((answered: FillRowProps["formItem"], change: FillRowChange) => {
    // A field also commits when it disappears, and a sign-out may be the reason for that.
    if (!delayedValues.isStillHere()) return;
    const { id: rowId } = answered;
    const shown = delayedValues.get(rowId);
    // In a field that is marked as failed, all that it shows counts.
    const answer = shown?.state === "ERRORED" ? { ...getShownTexts(shown), ...change } : change;
    // Back to what stood there when the person began: what a colleague has answered meanwhile stays. So it does where a
    // refused answer is emptied. Whoever types something after a refusal has been told, and means it.
    const [begun, ...later] = shown?.seen ?? [];
    const isRefusedEmptied = !!shown?.unsent?.refusal && !change.value && !change.notes;
    const isTakenBack =
      (later.length === 0 || isRefusedEmptied) &&
      TEXTS.every((name) => answer[name] === undefined || answer[name] === begun?.[name]);
    const row = nameRows(rows).find(
      (other) => other.id === rowId && takesAnswer(other, toPendingRow(answered, change)),
    );
    // Somebody has removed the field, or lets it ask for something else. `useFailedAnswers` sees to what was just typed there.
    if (!row) {
      showToast({ message: t("procedures-form::toast.fieldRemoved") });
      if (isTakenBack) return delayedValues.forget(rowId, change);
      const unsent = mergeRow(shown?.unsent, toPendingRow(answered, change));
      delayedValues.set(rowId, { change, unsent, state: "ERRORED" });
      return;
    }
    // On devices, a press takes no focus. Whoever answers another row has finished the number that they were typing.
    if (rowId !== focusedRowId) finishTyping();
    onFocusRow(rowId);
    const errorText = change.fault ?? (change.isBrokenOff ? t("notSavedYet") : undefined);
    if (errorText)
      return delayedValues.set(rowId, {
        typed: getTexts(change),
        change,
        seen: shown?.seen,
        state: "ERRORED",
        errorText,
      });
    // If an earlier change may have arrived, going back to the stored value is a change too.
    const stored = readLatest(rowId) ?? row;
    if (!mayArrive(shown?.unsent) && (isTakenBack || !isChanged(stored, answer))) {
      delayedValues.forget(rowId, answer);
      // Whoever goes back to the stored value gives up what had failed.
      if (shown?.state === "ERRORED" && !delayedValues.get(rowId)) forgetRefused(rowId);
      return;
    }
    const failed = shown?.state === "ERRORED" ? getFailedItems(change, shown.unsent) : [];
    delayedValues.decide(rowId);
    // What was being typed beside it when the app ended: nobody is typing there any more.
    const left = shown?.state === "ERRORED" && !shown.typedFault ? getTypedBeside(change, shown) : undefined;
    for (const each of [...failed, { ...left, ...change }]) void save(row, each);
    // From here on it waits as any answer that is given online.
    if (shown?.isRecorded) forgetRefused(rowId);
  });

  const onCancelUpdate = useMemoizedCallback((rowId: number) => {
    const shown = delayedValues.get(rowId);
    delayedValues.update(rowId, { typed: getTypedBeside(shown?.change ?? {}, shown) });
    // One that is recorded is shown until its record has gone: it would come back meanwhile.
    if (!shown?.isRecorded) delayedValues.settle(rowId);
    forgetRefused(rowId);
  });

  const onAttachmentsUpdate = useMemoizedCallback((rowId: number, operations: AttachmentOperation[]) => {
    const row = nameRows(rows).find(({ id }) => id === rowId);
    if (!row) return;
    if (isOffline) onFocusRow(rowId);
    void saveFiles(row, operations);
  });

  const keepFile = useMemoizedCallback((file: LocalFile) => keepRowFile(delayedValues, file));

  return {
    delayedValues,
    onChange,
    onCommitChange,
    onCancelUpdate,
    onAttachmentsUpdate,
    onUploadAttachmentOffline: isOffline ? keepFile : undefined,
  };
}
