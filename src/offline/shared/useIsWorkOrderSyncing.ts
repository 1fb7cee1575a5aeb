import { useSelector } from "react-redux";
import type { OfflineSyncing } from "#/data/store/offlineSyncing";
import { useOfflineSettingsState } from "#/session/useOfflineSettingsState";

/** Whether changes made offline are on their way or have failed: the service's work order lacks them. */
export function useIsWorkOrderSyncing(organizationId: number, workOrderId: number): boolean {
  const { isOffline } = useOfflineSettingsState().settings;
  const step = useSelector(
    (state: { offlineSyncing: OfflineSyncing }) =>
      state.offlineSyncing.syncData[organizationId]?.[workOrderId]?.step,
  );
  return !isOffline && step !== undefined && step !== "SUCCESS";
}
