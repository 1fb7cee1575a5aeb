import { useSelector } from "react-redux";
import type { OfflineSyncing } from "#/data/store/offlineSyncing";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";

/** Changes made offline are on their way, or have failed: what the service shows of the work order isn't all. */
export function useIsWorkOrderSyncing(organizationId: number, workOrderId: number): boolean {
  const { isOffline } = useOfflineSettingsState().settings;
  const step = useSelector(
    (state: { offlineSyncing: OfflineSyncing }) =>
      state.offlineSyncing.syncData[organizationId]?.[workOrderId]?.step,
  );
  return !isOffline && step !== undefined && step !== "SUCCESS";
}
