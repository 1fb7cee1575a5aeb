import { useEffect } from "react";
import { refetchShown } from "#/data/graphql/refetchShown";
import { useIsOffline } from "#/data/store/offlineSettings";
import { forgetRefusedAnswer } from "#/offline/shared/forgetRefusedAnswer";
import { useOfflinePendingData } from "#/offline/shared/useOfflinePendingData";
import { changeChecklist } from "#/procedures/shared/checklist";
import type { DelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getFailedItems, getTexts } from "#/workorders/details/procedure/rowChanges";
import type { IWorkOrderFormRowFragment } from "#/workorders/shared/data/details/WorkOrderFormRowFragment.generated";

/**
 * Shows answers that were given offline, and that have been refused since, as failed in their fields. Gives the function
 * by which the person gives one up.
 */
export function useRefusedAnswers(
  organizationId: number,
  workOrderId: number,
  rows: readonly IWorkOrderFormRowFragment[],
  delayedValues: DelayedValues,
) {
  const isOffline = useIsOffline();
  const recorded = useOfflinePendingData(organizationId, workOrderId)?.procedureData;

  useEffect(() => {
    if (isOffline) return;
    // Dropped, or taken by now.
    for (const [id, { isRefused, isTypedIn }] of delayedValues.failed)
      if (isRefused && !isTypedIn && !recorded?.[id]) delayedValues.set(id, undefined);
    for (const row of rows) {
      const { value, notes, checklistOperations: items, refusal: errorText } = recorded?.[row.id] ?? {};
      if (!errorText || delayedValues.get(row.id)) continue;
      const list = items?.length ? changeChecklist(row.value, items) : undefined;
      const texts = getTexts({ value: list ?? value ?? undefined, notes });
      delayedValues.update(row.id, {
        ...texts,
        change: { ...texts, ...getFailedItems(texts, { checklistOperations: items }).at(-1) },
        unsent: { value, notes, checklistOperations: items, refusal: errorText },
        state: "ERRORED",
        errorText,
        isRefused: true,
      });
    }
  }, [isOffline, rows, recorded, delayedValues]);

  return (rowId: number) => {
    if (isOffline) return;
    // Online, whatever is left here was refused, even while it is being tried again.
    if (recorded?.[rowId]) void forgetRefusedAnswer(organizationId, workOrderId, rowId);
    // Anything else may have arrived all the same.
    else void refetchShown();
  };
}
