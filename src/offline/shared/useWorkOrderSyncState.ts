import { useEffect, useEffectEvent } from "react";
import { useSelector } from "react-redux";
import { useIsOffline } from "#/data/store/offlineSettings";
import type { OfflineSyncing } from "#/data/store/offlineSyncing";
import { hasFailed } from "#/offline/progress/useOfflineSyncingState";
import { syncPendingWorkOrder } from "#/offline/sync/syncPendingWorkOrder";

interface Options {
  organizationId: number;
  workOrderId: number;
  /** When the service's work order has changed last; nothing until it is loaded. */
  updatedAt?: string;
}

/**
 * Online, how it stands with changes made offline that the service's work order lacks; nothing where there are none. What
 * has failed is sent again when the work order is opened or changes: the person may have put right what was refused.
 */
export function useWorkOrderSyncState({ organizationId, workOrderId, updatedAt }: Options) {
  const isOffline = useIsOffline();
  const state = useSelector(
    ({ offlineSyncing }: { offlineSyncing: OfflineSyncing }) =>
      offlineSyncing.syncData[organizationId]?.[workOrderId],
  );

  const sendAgain = useEffectEvent(() => {
    if (!isOffline && state && hasFailed(state))
      void syncPendingWorkOrder(organizationId, workOrderId, { isQuiet: state.step === "HAS_CONFLICT" });
  });
  useEffect(() => {
    if (updatedAt) sendAgain();
  }, [updatedAt]);

  return isOffline ? undefined : state;
}
