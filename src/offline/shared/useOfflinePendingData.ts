import { useSelector } from "react-redux";
import type { OfflineData } from "#/data/store/offlineData";

/** What was done to a work order offline and hasn't arrived yet. */
export const useOfflinePendingData = (organizationId: number, workOrderId: number) =>
  useSelector(
    (state: { offlineData: OfflineData }) => state.offlineData.pendingData[organizationId]?.[workOrderId],
  );
