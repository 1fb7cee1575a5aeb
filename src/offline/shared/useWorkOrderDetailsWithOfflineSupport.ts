import { useIsOffline } from "#/data/store/offlineSettings";
import { useOfflineCachedWorkOrderDetails } from "#/offline/shared/useOfflineCachedWorkOrderDetails";
import {
  useWorkOrderDetailsQuery,
  type WorkOrderDetailsOptions,
} from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

const fetchNothing: ReturnType<typeof useWorkOrderDetailsQuery>["refetch"] = async () => ({
  data: undefined,
});

/** A work order from the service, or in offline mode from the device. */
export function useWorkOrderDetailsWithOfflineSupport(
  { workOrderId, organizationId }: { workOrderId: number; organizationId: number },
  options?: WorkOrderDetailsOptions,
) {
  const isOffline = useIsOffline();
  const query = useWorkOrderDetailsQuery({ id: workOrderId }, { ...options, skip: isOffline });
  const cached = useOfflineCachedWorkOrderDetails({ organizationId, workOrderId, skip: !isOffline });
  return {
    isOffline,
    pendingData: cached.pendingData,
    workOrderData: isOffline ? cached.data : query.data?.workOrder,
    loading: isOffline ? cached.loading : query.loading,
    error: isOffline ? undefined : query.error,
    refetch: isOffline ? fetchNothing : query.refetch,
  };
}
