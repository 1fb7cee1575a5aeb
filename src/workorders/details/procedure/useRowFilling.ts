import { useEffect, useEffectEvent, useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { sendInTurn } from "#/data/graphql/sendInTurn";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { IChecklistOperation, type IFillWorkOrderFormRowInput, IFormRowType } from "#/data/schema.generated";
import { watchOrganization } from "#/data/session";
import type { PendingRowData } from "#/data/store/offlineData";
import { i18n } from "#/i18n/i18n";
import { quoteString } from "#/i18n/quotes";
import { useOfflineRowFiles } from "#/offline/shared/useOfflineRowFiles";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { usePrepareFileAsUploadResult } from "#/offline/shared/usePrepareFileAsUploadResult";
import { Analytics } from "#/outside/Analytics";
import { parseChecklist } from "#/procedures/shared/checklist";
import type { AttachmentOperation, FillRowChange } from "#/procedures/shared/fillRowProps";
import { useAuthUserRole } from "#/session/AuthUserContext";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { useTellFailure } from "#/ui/feedback/useTellFailure";
import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { type DelayedValue, getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { trackFill } from "#/workorders/details/procedure/fillsUnderWay";
import { FillWorkOrderFormValueDocument } from "#/workorders/shared/details/FillWorkOrderFormValue.generated";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/details/WorkOrderFormRowFragment.generated";

/** How long a saved row goes on saying that it is being saved: else the word would only flicker. */
const SAVING_MARK = 1750;
const FIELDS = ["value", "notes"] as const;

type Row = IWorkOrderFormRowFragment;

interface Options {
  workOrderId: number;
  rows: readonly Row[];
  isOffline: boolean;
  isReadOnly: boolean;
  onFocusRow: (rowId: number) => void;
  onBanner: (banner: BannerRecord | null) => void;
}

const getTexts = ({ value, notes }: FillRowChange) => ({
  ...(value !== undefined && { value }),
  ...(notes !== undefined && { notes }),
});

function isChanged({ value, notes }: Row, change: FillRowChange): boolean {
  const stored = { value: value ?? "", notes: notes?.text ?? "" };
  return FIELDS.some((field) => change[field] !== undefined && change[field] !== stored[field]);
}

/** With the checklist's other items that have failed: each goes by itself, as the list now shows it. */
function withFailedItems(change: FillRowChange, shown?: DelayedValue): FillRowChange[] {
  const { value, checklistChange } = change;
  const checked = parseChecklist(value);
  const others = [...(shown?.failedItems ?? [])].filter((item) => item !== checklistChange?.checkValue);
  const toOperation = (item: string) =>
    checked.includes(item) ? IChecklistOperation.Add : IChecklistOperation.Remove;
  return [
    ...others.map((item) => ({ value, checklistChange: { checkValue: item, operation: toOperation(item) } })),
    change,
  ];
}

const toPendingRow = (
  { type }: Row,
  { value, notes, checklistChange: item }: FillRowChange,
): PendingRowData => ({
  filledAt: new Date().toISOString(),
  cachedType: type,
  notes,
  ...(item ? { checklistOperations: [{ op: item.operation, value: item.checkValue }] } : { value }),
});

/** Saves each row by itself, as soon as the person is done with it. The handlers keep their identity. */
export function useRowFilling({ workOrderId, rows, isOffline, isReadOnly, onFocusRow, onBanner }: Options) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const [delayedValues] = useState(() => getDelayedValues(workOrderId));
  useWillUnmount(delayedValues.forgetSettled);
  const [fillRow] = useZLMutation(FillWorkOrderFormValueDocument);
  const updatePending = useOfflineUpdatePendingMutation(organizationId);
  const recordFiles = useOfflineRowFiles(organizationId, workOrderId);
  const onUploadAttachmentOffline = usePrepareFileAsUploadResult(organizationId, workOrderId);
  const tellFailure = useTellFailure(onBanner);
  const [isStillHere] = useState(() => watchOrganization(organizationId));

  function send({ id: rowId }: Row, input: IFillWorkOrderFormRowInput) {
    onBanner(null);
    const fill = runSingleMutation(
      "WorkOrderFormSectionContainer",
      "handleFillRow",
      sendInTurn(`WorkOrderFormRow:${rowId}`, (context) => fillRow({ variables: { rowId, input }, context })),
    );
    return trackFill(workOrderId, fill);
  }

  const tell = ({ label }: Row, errorText: string) =>
    tellFailure(`Error updating ${quoteString(label)}: ${errorText}`);

  function fail(row: Row, errorText: string) {
    delayedValues.update(row.id, { state: "ERRORED", errorText });
    tell(row, errorText);
  }

  async function save(row: Row, change: FillRowChange) {
    const { checklistChange } = change;
    const request = { isAnswered: false };
    const isLatest = () => delayedValues.get(row.id)?.request === request;
    const texts = { ...getTexts(delayedValues.get(row.id) ?? {}), ...getTexts(change) };
    delayedValues.set(row.id, { ...texts, change, request, state: "SAVING" });

    // A checklist is changed item by item: its whole list is only shown.
    const value = row.type === IFormRowType.Checklist ? checklistChange?.checkValue : texts.value;
    const run = await send(row, {
      value,
      notes: texts.notes,
      checklistOperation: checklistChange?.operation,
    });
    request.isAnswered = true;
    if (!run.success) {
      const shown = delayedValues.get(row.id);
      if (shown && checklistChange)
        delayedValues.update(row.id, {
          failedItems: new Set(shown.failedItems).add(checklistChange.checkValue),
        });
      if (isLatest()) fail(row, run.errorMessage);
      // A later request carries the row's texts again, but not this item.
      else if (checklistChange) tell(row, run.errorMessage);
      return;
    }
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

  /** Offline. Where the device has no room, the row holds on to the change and offers to try again. */
  async function keep({ id }: Row, recording: Promise<boolean>, change: FillRowChange = {}) {
    const isKept = await recording;
    if (!isKept)
      delayedValues.update(id, {
        ...getTexts(change),
        change,
        state: "ERRORED",
        errorText: i18n.t("offline-syncing::couldNotSave"),
      });
    else if (delayedValues.get(id)?.state === "ERRORED") forget(id, change);
    return isKept;
  }

  const record = (row: Row, change: FillRowChange) =>
    keep(row, updatePending(workOrderId, { procedureData: { [row.id]: toPendingRow(row, change) } }), change);

  /** What is typed or has failed in the row's other field stays. */
  function forget(rowId: number, change: FillRowChange) {
    const shown = delayedValues.get(rowId);
    if (!FIELDS.some((field) => change[field] === undefined && shown?.[field] !== undefined))
      delayedValues.set(rowId, undefined);
  }

  const onCommitChange = useMemoizedCallback((rowId: number, change: FillRowChange) => {
    // A field also commits as it goes, which a sign-out may have caused.
    if (!isStillHere()) return;
    const row = rows.find(({ id }) => id === rowId);
    onFocusRow(rowId);
    // Going back to what is stored is a change too, as long as another one is on its way.
    const shown = delayedValues.get(rowId);
    const isWaiting = shown?.request?.isAnswered === false;
    if (!row || !(isWaiting || isChanged(row, change))) forget(rowId, change);
    else for (const each of withFailedItems(change, shown)) void (isOffline ? record : save)(row, each);
  });

  // The person has gone offline because of these. What the service wouldn't take would hold up all else that waits.
  const recordFailed = useEffectEvent(() => {
    for (const [rowId, shown] of delayedValues.failed) {
      const row = rows.find(({ id }) => id === rowId);
      if (!row || !shown.change) continue;
      const change = { ...getTexts(shown), ...shown.change };
      for (const each of withFailedItems(change, shown)) void record(row, each);
    }
  });
  useEffect(() => {
    if (isOffline && !isReadOnly) recordFailed();
  }, [isOffline, isReadOnly]);

  const onAttachmentsUpdate = useMemoizedCallback(
    async (rowId: number, attachmentOperations: AttachmentOperation[]) => {
      const row = rows.find(({ id }) => id === rowId);
      if (!row || attachmentOperations.length === 0) return;
      if (isOffline) {
        onFocusRow(rowId);
        if (await keep(row, recordFiles(row, attachmentOperations)))
          delayedValues.forgetFiles(rowId, attachmentOperations);
        return;
      }
      const shown = delayedValues.get(rowId);
      if (shown?.state === "ERRORED") {
        // An answer that failed must not pass for saved once its error is gone.
        if (isChanged(row, shown)) void save(row, getTexts(shown));
        else delayedValues.update(rowId, { state: undefined, errorText: undefined });
      }
      const run = await send(row, { attachmentOperations });
      if (run.success) delayedValues.forgetFiles(rowId, attachmentOperations);
      else fail(row, run.errorMessage);
    },
  );

  const onChange = useMemoizedCallback((rowId: number, change: FillRowChange) =>
    delayedValues.update(rowId, { ...getTexts(change), isTypedIn: true }),
  );
  const onCancelUpdate = useMemoizedCallback((rowId: number) => delayedValues.set(rowId, undefined));

  return {
    delayedValues,
    onChange,
    onCommitChange,
    onCancelUpdate,
    onAttachmentsUpdate,
    onUploadAttachmentOffline,
  };
}
