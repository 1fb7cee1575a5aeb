import { useRef, useState } from "react";
import { useTranslation } from "#/i18n/i18n";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import { getEditWorkOrder } from "#/layouts/workOrders";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useWorkOrderOptions } from "#/workorders/details/options/useWorkOrderOptions";
import { WorkOrderCommentsTab } from "#/workorders/details/WorkOrderCommentsTab";
import { WorkOrderDetailsContainer } from "#/workorders/details/WorkOrderDetailsContainer";
import type { LoadedWorkOrder } from "#/workorders/details/WorkOrderLoader";
import { useWorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";

interface Props extends LoadedWorkOrder {
  defaultSelectedTab: IDETAILS_TAB_SELECTED;
}

/** The two tabs of a work order, and the top bar that belongs to the first. */
export function WorkOrderDetailsContainerInternal({ defaultSelectedTab, ...loaded }: Props) {
  const { componentId, workOrder, isOffline } = loaded;
  const [currentTabIndex, setCurrentTabIndex] = useState<number>(defaultSelectedTab);
  const scrollOffset = useRef(0);
  const timer = useWorkOrderTimer(workOrder, isOffline);
  const { t } = useTranslation();
  const { isRequester } = useAuthUserRole();
  const { workOrders, users } = useOrganizationPermissions();
  const options = useWorkOrderOptions(componentId, workOrder, isOffline, timer);
  const hasOptions =
    workOrder.canArchive || workOrder.canDownload || workOrders?.create || (!isRequester && users?.invite);
  const showsDetails = currentTabIndex === IDETAILS_TAB_SELECTED.DETAILS;

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToWorkOrderEdit"
        canEdit={showsDetails && !isOffline && workOrder.canEdit}
        getEditLayout={() => getEditWorkOrder(workOrder.id)}
        options={options}
        showsOptions={showsDetails && !!hasOptions}
        optionsTitle={isOffline ? t("work-orders-details::offlineActionsMessage") : undefined}
      />
      <DemoModeBannerContainer componentId={componentId} tutorial="workOrderDetailsTutorial" />
      {showsDetails ? (
        <WorkOrderDetailsContainer
          {...loaded}
          timer={timer}
          scrollOffsetRef={scrollOffset}
          onTabChange={setCurrentTabIndex}
        />
      ) : (
        <WorkOrderCommentsTab
          componentId={componentId}
          workOrderId={workOrder.id}
          unreadCommentsCount={workOrder.comments?.unreadCount ?? 0}
          currentTabIndex={currentTabIndex}
          onTabChange={setCurrentTabIndex}
        />
      )}
    </>
  );
}
