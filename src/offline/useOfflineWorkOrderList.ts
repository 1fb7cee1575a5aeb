import { useEffect, useMemo, useState } from "react";
import { useSelector } from "react-redux";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { watchSession } from "#/data/session";
import { type OfflineData, updateBatchWorkOrder } from "#/data/store/offlineData";
import { useIsOffline } from "#/data/store/offlineSettings";
import { store } from "#/data/store/store";
import { type CachedWorkOrder, getCachedWorkOrderItems } from "#/offline/files/cachedFiles";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { loadPendingWorkOrders, withPendingFiles } from "#/offline/pending/pendingRecords";

interface State {
  offlineData: OfflineData & { cachedData: Record<string, Record<string, CachedWorkOrder>> };
}

/** The organization's records in the store, by work order. */
export const useOfflineWorkOrderPendingListData = (organizationId: number) =>
  useSelector((state: State) => state.offlineData.pendingData[organizationId]);

async function load(organizationId: number): Promise<void> {
  const isSignedIn = watchSession();
  try {
    await loadPendingWorkOrders(organizationId);
    // In turn with `keepCopy`: the list would lose a copy that is made while it reads the others.
    await withPendingFiles(async () => {
      const cached = await getCachedWorkOrderItems(organizationId);
      if (isSignedIn()) store.dispatch(updateBatchWorkOrder({ organizationId, cached }));
    });
  } catch (error) {
    logErrorAndGetMessage(error, { from: "Offline:useOfflineWorkOrderList", organizationId });
  }
}

/** The work orders on the device, in the order of their ids, with what was done to them offline. */
export function useOfflineWorkOrderList(organizationId: number) {
  const cached: Record<string, CachedWorkOrder> | undefined = useSelector(
    (state: State) => state.offlineData.cachedData[organizationId],
  );
  const pendingData = useOfflineWorkOrderPendingListData(organizationId);
  // Going offline removes them from the store: they must be loaded again.
  const wanted = `${organizationId}:${useIsOffline()}`;
  const [loaded, setLoaded] = useState<string>();

  useEffect(() => {
    void load(organizationId).then(() => setLoaded(wanted));
  }, [organizationId, wanted]);

  // Stays the same while nothing changes: it is sorted again for each new list, and may hold thousands.
  const data = useMemo(
    () =>
      Object.values(cached ?? {}).map((entry) => mergeWorkOrderForDisplay(entry, pendingData?.[entry.id])),
    [cached, pendingData],
  );
  return { data, pendingData, loading: loaded !== wanted, refetch: () => load(organizationId) };
}
