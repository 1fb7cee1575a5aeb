import { useCallback, useState } from "react";
import { watchSession } from "#/data/session";
import type { PendingChange } from "#/offline/pending/mergeChange";
import { recordChange } from "#/offline/shared/recordChange";

/**
 * Gives the function that records a change made offline, to be sent when the person goes online. It resolves to
 * whether the change is stored, and stays the same function. After a sign-out it records nothing: it would be sent
 * under the next person's name.
 */
export function useOfflineUpdatePendingMutation(organizationId: number) {
  const [isSignedIn] = useState(watchSession);
  return useCallback(
    async (workOrderId: number, change: PendingChange): Promise<boolean> =>
      isSignedIn() && recordChange(organizationId, workOrderId, () => change),
    [isSignedIn, organizationId],
  );
}
