import { type ReactNode, useEffect } from "react";
import { useTranslation } from "#/i18n/i18n";
import { getOfflineCacheBanner } from "#/offline/shared/getOfflineCacheBanner";
import { getOfflinePendingDataSyncBanner } from "#/offline/shared/getOfflinePendingDataSyncBanner";
import { useWorkOrderDetailsWithOfflineSupport } from "#/offline/shared/useWorkOrderDetailsWithOfflineSupport";
import { useWorkOrderSyncState } from "#/offline/shared/useWorkOrderSyncState";
import { useSubject } from "#/platform/navigation/HostScreen";
import { navigation } from "#/platform/navigation/navigation";
import { useAuthUserRole } from "#/session/AuthUserContext";
import type { BannerRecord } from "#/ui/feedback/Banner";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { WorkOrderSyncingView } from "#/workorders/details/WorkOrderSyncingView";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";

export interface LoadedWorkOrder {
  componentId: string;
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  /** Says that the work order comes from the device, or that changes to it wait there. */
  offlineBanner: BannerRecord | null;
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
  const syncState = useWorkOrderSyncState({
    organizationId,
    workOrderId,
    updatedAt: workOrder?.updatedAt,
  });
  // What the service refuses can only be put right here.
  const refusal = syncState?.step === "HAS_CONFLICT" ? syncState.error : null;

  function getOfflineBanner(): BannerRecord | null {
    if (refusal) return { type: "ERROR", message: refusal };
    if (pendingData) return getOfflinePendingDataSyncBanner(t);
    return isOffline ? getOfflineCacheBanner(t) : null;
  }

  useSubject(workOrder && getWorkOrderName(workOrder));
  const seqId = showsNumber && workOrder?.seqId;
  useEffect(() => {
    if (seqId) navigation.mergeOptions(componentId, { topBar: { title: { text: `#${seqId}` } } });
  }, [componentId, seqId]);

  if (syncState && !refusal)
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
      alwaysRefetchOnAppear={false}
      {...query}
    >
      {() =>
        workOrder &&
        children({
          componentId,
          workOrder,
          isOffline,
          offlineBanner: getOfflineBanner(),
        })
      }
    </StandardQueryHandlerContainer>
  );
}
