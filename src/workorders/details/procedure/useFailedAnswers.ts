import { useEffect, useState } from "react";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { recordUnsavedAnswers } from "#/workorders/details/procedure/recordUnsavedAnswers";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/**
 * For all screens of a work order: forgets those of its failed answers that have arrived. Offline it records them: only the
 * service knows what has arrived, and the device's copy may be older than the answers.
 */
export function useFailedAnswers({ id, form }: DetailedWorkOrder, isOffline: boolean): void {
  const rows = form?.rows ?? [];
  const [delayedValues] = useState(() => getDelayedValues(id));
  useEffect(() => {
    if (!isOffline) delayedValues.forgetArrived(rows);
  });
  // The app may have ended on the way offline, or a file may have come from its picker only then.
  useEffect(() => {
    if (isOffline) void recordUnsavedAnswers();
  }, [isOffline]);
}
