import { useEffect, useState, useSyncExternalStore } from "react";
import { refetchShown } from "#/data/graphql/refetchShown";
import { forgetRefusedAnswer } from "#/offline/shared/forgetRefusedAnswer";
import { getRefusedFiles } from "#/offline/shared/offlineRowFiles";
import { hasAnswer } from "#/offline/shared/rowAnswers";
import { useOfflinePendingData } from "#/offline/shared/useOfflinePendingData";
import { changeChecklist } from "#/procedures/shared/checklist";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { recordUnsavedAnswers } from "#/workorders/details/procedure/recordUnsavedAnswers";
import { getFailedItems, getTexts } from "#/workorders/details/procedure/rowChanges";
import { takeRefusedFiles } from "#/workorders/details/procedure/takeRefusedFiles";
import { sendUnsavedAnswers } from "#/workorders/shared/sendUnsavedAnswers";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/**
 * For all screens of a work order: forgets those of its failed answers that have arrived, and takes in those that were
 * given offline and have been refused since. Offline it records them: only the service knows what has arrived, and the
 * device's copy may be older than the answers. Gives the banner about what is left, and the way to give it up.
 */
export function useFailedAnswers(
  { id: workOrderId, form, canFillProcedure }: DetailedWorkOrder,
  isOffline: boolean,
) {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const rows = form?.rows;
  const [delayedValues] = useState(() => getDelayedValues(workOrderId));
  const recorded = useOfflinePendingData(organizationId, workOrderId)?.procedureData;

  useEffect(() => {
    if (isOffline) return;
    // Dropped, or taken by now.
    for (const [id, { isRecorded }] of delayedValues.failed)
      if (isRecorded && !hasAnswer(recorded?.[id])) delayedValues.settle(id);
    for (const row of rows ?? []) {
      const {
        value,
        notes,
        checklistOperations: items,
        attempt,
        refusal: errorText,
      } = recorded?.[row.id] ?? {};
      if (!errorText || delayedValues.get(row.id)) continue;
      const list = items?.length ? changeChecklist(row.value, items) : undefined;
      const texts = getTexts({ value: list ?? value ?? undefined, notes });
      delayedValues.update(row.id, {
        ...texts,
        change: { ...texts, ...getFailedItems(texts, { checklistOperations: items }).at(-1) },
        unsent: { value, notes, checklistOperations: items, attempt, refusal: errorText },
        state: "ERRORED",
        errorText,
        isRecorded: true,
      });
    }
  }, [isOffline, rows, recorded, delayedValues]);

  const hasRefusedFiles = Object.values(recorded ?? {}).some((row) => getRefusedFiles(row).length > 0);
  useEffect(() => {
    if (!isOffline && canFillProcedure && hasRefusedFiles) void takeRefusedFiles(delayedValues, rows ?? []);
  }, [isOffline, canFillProcedure, hasRefusedFiles, rows, delayedValues]);

  useEffect(() => {
    if (!isOffline) delayedValues.forgetArrived(rows ?? []);
  });
  const failedCount = useSyncExternalStore(
    delayedValues.subscribeToAll,
    () => delayedValues.failed.filter(([, { isRecorded }]) => !isRecorded).length,
  );
  // A work order that somebody has completed takes no second try, nor does a field that is gone. Each try comes here.
  const closedCount = canFillProcedure ? 0 : failedCount;
  useEffect(() => {
    if (!isOffline && (closedCount > 0 || delayedValues.getGone(rows ?? []).length > 0))
      void sendUnsavedAnswers();
  }, [isOffline, closedCount, rows, delayedValues]);
  // The app may have ended on the way offline, or a file may have come from its picker only then.
  useEffect(() => {
    if (isOffline) void recordUnsavedAnswers();
  }, [isOffline]);

  const failure = useSyncExternalStore(delayedValues.subscribeToAll, () => delayedValues.banners.at(-1));

  function forgetRefused(rowId: number) {
    if (isOffline) return;
    // Online, whatever is left here was refused, even while it is being tried again.
    if (recorded?.[rowId]) void forgetRefusedAnswer(organizationId, workOrderId, rowId);
    // Anything else may have arrived all the same.
    else void refetchShown();
  }
  return { failure, onCloseFailure: delayedValues.closeBanners, forgetRefused };
}
