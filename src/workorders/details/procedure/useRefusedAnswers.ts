import { useEffect } from "react";
import { refetchShown } from "#/data/graphql/refetchShown";
import { useIsOffline } from "#/data/store/offlineSettings";
import { forgetRefusedAnswer } from "#/offline/shared/forgetRefusedAnswer";
import { useOfflinePendingData } from "#/offline/shared/useOfflinePendingData";
import type { DelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getTexts } from "#/workorders/details/procedure/rowChanges";

/**
 * Shows answers that were given offline, and that the service has refused since, as failed in their fields. Gives the
 * function by which the person gives one up.
 */
export function useRefusedAnswers(organizationId: number, workOrderId: number, delayedValues: DelayedValues) {
  const isOffline = useIsOffline();
  const rows = useOfflinePendingData(organizationId, workOrderId)?.procedureData;

  useEffect(() => {
    if (isOffline) return;
    // Dropped, or taken by now.
    for (const [id, { isRefused, isTypedIn }] of delayedValues.failed)
      if (isRefused && !isTypedIn && !rows?.[id]) delayedValues.set(id, undefined);
    for (const [id, { value, notes, refusal: errorText }] of Object.entries(rows ?? {})) {
      const change = getTexts({ value: value ?? undefined, notes });
      if (errorText && !delayedValues.get(Number(id)))
        delayedValues.update(Number(id), {
          ...change,
          change,
          unsent: { ...change, refusal: errorText },
          state: "ERRORED",
          errorText,
          isRefused: true,
        });
    }
  }, [isOffline, rows, delayedValues]);

  return (rowId: number) => {
    if (isOffline) return;
    // Online, whatever is left here was refused, even while it is being tried again.
    if (rows?.[rowId]) void forgetRefusedAnswer(organizationId, workOrderId, rowId);
    // Anything else may have arrived all the same.
    else void refetchShown();
  };
}
