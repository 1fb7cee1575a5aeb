import { useEffect, useEffectEvent, useState } from "react";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getDelayedValues } from "#/workorders/details/procedure/DelayedValues";
import { getTexts, withFailedItems } from "#/workorders/details/procedure/rowChanges";
import { useRowRecording } from "#/workorders/details/procedure/useRowRecording";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** For all screens of a work order: those of its answers that failed online may have arrived, or can wait offline. */
export function useFailedAnswers(workOrder: DetailedWorkOrder, isOffline: boolean): void {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const rows = workOrder.form?.rows ?? [];
  const [delayedValues] = useState(() => getDelayedValues(workOrder.id, rows));
  const { save } = useRowRecording({ organizationId, workOrderId: workOrder.id, delayedValues });
  // One that the service refuses would hold up everything else that waits to be sent.
  const isRecording = isOffline && workOrder.canFillProcedure !== false;

  useEffect(() => delayedValues.forgetArrived(rows));

  // They are probably why the person has gone offline.
  const recordFailed = useEffectEvent(() => {
    for (const [rowId, shown] of delayedValues.failed) {
      const row = rows.find(({ id }) => id === rowId);
      if (!row || !shown.change) continue;
      const change = { ...getTexts(shown), ...shown.change };
      const changes = withFailedItems(change, shown.failedItems);
      // Of several items, each was sent by itself: one that has arrived says nothing of the others.
      const sentOver = changes.length === 1 ? shown.sentOver : undefined;
      for (const each of changes) void save(row, each, sentOver);
    }
  });
  useEffect(() => {
    if (isRecording) recordFailed();
  }, [isRecording]);
}
