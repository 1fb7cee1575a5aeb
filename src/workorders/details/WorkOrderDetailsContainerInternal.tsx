import { useRef, useState } from "react";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { WorkOrderDetailsButtons } from "#/workorders/details/options/WorkOrderDetailsButtons";
import { useWorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import { WorkOrderCommentsTab } from "#/workorders/details/WorkOrderCommentsTab";
import { WorkOrderDetailsContainer } from "#/workorders/details/WorkOrderDetailsContainer";
import type { LoadedWorkOrder } from "#/workorders/details/WorkOrderLoader";

interface Props extends LoadedWorkOrder {
  defaultSelectedTab: IDETAILS_TAB_SELECTED;
}

/** The two tabs of a work order, and the top bar that belongs to the first. */
export function WorkOrderDetailsContainerInternal({ defaultSelectedTab, ...loaded }: Props) {
  const { componentId, workOrder, isOffline } = loaded;
  const [currentTabIndex, setCurrentTabIndex] = useState<number>(defaultSelectedTab);
  const scrollOffset = useRef(0);
  const timer = useWorkOrderTimer(workOrder, isOffline);
  const showsDetails = currentTabIndex === IDETAILS_TAB_SELECTED.DETAILS;

  return (
    <>
      <WorkOrderDetailsButtons {...loaded} show={showsDetails} timer={timer} />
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
