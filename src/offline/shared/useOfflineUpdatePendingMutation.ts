import { useCallback, useState } from "react";
import { mergeChange, type PendingChange } from "#/offline/pending/mergeChange";
import { mergeAndSavePendingWorkOrder } from "#/offline/pending/pendingRecords";
import { watchSession } from "#/offline/session";

export type { PendingChange };

/**
 * Gives the function that records a change made offline, to be sent when the person goes online. It resolves once
 * the change is stored, and stays the same function. After a sign-out it records nothing: it would be sent under the
 * next person's name.
 */
export function useOfflineUpdatePendingMutation(organizationId: number) {
  const [isSignedIn] = useState(watchSession);
  return useCallback(
    async (workOrderId: number, change: PendingChange): Promise<void> => {
      if (!isSignedIn()) return;
      await mergeAndSavePendingWorkOrder(organizationId, workOrderId, (record) =>
        mergeChange(record, change),
      );
    },
    [isSignedIn, organizationId],
  );
}
