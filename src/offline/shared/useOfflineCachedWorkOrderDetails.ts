import { useEffect, useState } from "react";
import { useSelector } from "react-redux";
import { watchSession } from "#/data/session";
import { type OfflineData, updateCachedWorkOrder } from "#/data/store/offlineData";
import { store } from "#/data/store/store";
import type { CachedWorkOrder } from "#/offline/files/cachedFiles";
import { mergeWorkOrderForDisplay } from "#/offline/pending/mergeWorkOrderForDisplay";
import { loadPendingWorkOrders } from "#/offline/pending/pendingRecords";
import { getLatestCopy } from "#/offline/shared/getLatestCopy";
import { useOfflinePendingData } from "#/offline/shared/useOfflinePendingData";

interface Options {
  organizationId: number;
  workOrderId: number;
  skip: boolean;
}

interface State {
  offlineData: OfflineData & { cachedData: Record<string, Record<string, CachedWorkOrder>> };
}

async function load(organizationId: number, workOrderId: number): Promise<void> {
  const isSignedIn = watchSession();
  const [workOrder] = await Promise.all([
    getLatestCopy(organizationId, workOrderId),
    loadPendingWorkOrders(organizationId),
  ]);
  if (workOrder && isSignedIn())
    store.dispatch(updateCachedWorkOrder({ organizationId, workOrderId, workOrder }));
}

/** A work order on the device, with what was done to it offline; null where the device doesn't hold it. */
export function useOfflineCachedWorkOrderDetails({ organizationId, workOrderId, skip }: Options) {
  const cached: CachedWorkOrder | undefined = useSelector((state: State) =>
    skip ? undefined : state.offlineData.cachedData[organizationId]?.[workOrderId],
  );
  const pendingData = useOfflinePendingData(organizationId, workOrderId);
  const wanted = skip ? undefined : `${organizationId}:${workOrderId}`;
  const [loaded, setLoaded] = useState<string>();
  // Going offline removes it from the store: the next time it must be loaded again.
  if (skip && loaded) setLoaded(undefined);

  useEffect(() => {
    if (wanted) void load(organizationId, workOrderId).finally(() => setLoaded(wanted));
  }, [organizationId, workOrderId, wanted]);

  const data = cached ? mergeWorkOrderForDisplay(cached, pendingData) : null;
  return { data: skip ? undefined : data, pendingData, loading: loaded !== wanted };
}
