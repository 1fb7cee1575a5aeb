import { type ReactNode, useEffect } from "react";
import { useTranslation } from "#/i18n/i18n";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { getOfflinePendingDataSyncBanner } from "#/offline/shared/getOfflinePendingDataSyncBanner";
import { useIsWorkOrderSyncing } from "#/offline/shared/useIsWorkOrderSyncing";
import { useWorkOrderDetailsWithOfflineSupport } from "#/offline/shared/useWorkOrderDetailsWithOfflineSupport";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderSyncingView } from "#/workorders/details/WorkOrderSyncingView";
import type { DetailedWorkOrder } from "#/workorders/shared/details/useWorkOrderDetailsQuery";

export interface LoadedWorkOrder {
  componentId: string;
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  /** Says that the work order comes from the device, or that changes to it wait there. */
  offlineBanner: BannerRecord | null;
  onRefetch: () => Promise<unknown>;
}

interface Props {
  componentId: string;
  workOrderId: number;
  /** Shows the work order's number in the screen's title. */
  showsNumber?: boolean;
  children: (loaded: LoadedWorkOrder) => ReactNode;
}

/** Loads the work order for the screens on which people work on it. They wait until offline changes have been sent. */
export function WorkOrderLoader({ componentId, workOrderId, showsNumber = false, children }: Props) {
  const { t } = useTranslation();
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const {
    workOrderData: workOrder,
    pendingData,
    isOffline,
    ...query
  } = useWorkOrderDetailsWithOfflineSupport({ workOrderId, organizationId });
  const isSyncing = useIsWorkOrderSyncing(organizationId, workOrderId);
  const cacheBanner = isOffline ? getOfflineCacheBanner(t) : null;
  const offlineBanner = pendingData ? getOfflinePendingDataSyncBanner(t) : cacheBanner;

  const seqId = showsNumber && workOrder?.seqId;
  useEffect(() => {
    if (seqId) navigation.mergeOptions(componentId, { topBar: { title: { text: `#${seqId}` } } });
  }, [componentId, seqId]);

  if (isSyncing)
    return (
      <WorkOrderSyncingView
        componentId={componentId}
        organizationId={organizationId}
        workOrderId={workOrderId}
        isLoading={query.loading}
      />
    );
  return (
    <StandardQueryHandlerContainer
      componentId={componentId}
      // Offline, a link may lead to a work order that isn't on the device. Then only the way back online helps.
      supportsOffline={!isOffline || !!workOrder}
      {...query}
    >
      {() =>
        workOrder && children({ componentId, workOrder, isOffline, offlineBanner, onRefetch: query.refetch })
      }
    </StandardQueryHandlerContainer>
  );
}
