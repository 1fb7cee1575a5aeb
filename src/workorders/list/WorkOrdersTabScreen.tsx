import { startOfDay } from "date-fns";
import { useEffect } from "react";
import { useDispatch } from "react-redux";
import { useIsOffline } from "#/data/store/offlineSettings";
import { updateWorkOrderListView, useWorkOrderList } from "#/data/store/workOrderList";
import { getWorkOrderListLeftButtons, getWorkOrderListRightButtons } from "#/layouts/tabs";
import { getWorkOrderListFilterScreen } from "#/layouts/workOrders";
import { OnboardingTourContainer } from "#/onboarding/shared/OnboardingTourContainer";
import { useOfflineWorkStart } from "#/offline/shared/useOfflineWorkStart";
import { TipsAndNewsProvider } from "#/onboarding/shared/TipsAndNewsProvider";
import { useWelcome } from "#/onboarding/shared/useWelcome";
import { Analytics } from "#/outside/Analytics";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { FreezeWithSettings } from "#/ui/navigation/FreezeWithSettings";
import { useIsCovered } from "#/platform/navigation/hooks";
import { navigation } from "#/platform/navigation/navigation";
import { useButtonPress } from "#/platform/navigation/useButtonPress";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";
import { UserUnreadsProvider } from "#/session/UserUnreadsProvider";
import { useWorkOrderFilters } from "#/workorders/shared/filters/useWorkOrderFilters";
import { useCachingFeed } from "#/workorders/list/useCachingFeed";
import { useCreateWorkOrder } from "#/workorders/list/useCreateWorkOrder";
import { useWorkOrdersTabStart } from "#/workorders/list/useWorkOrdersTabStart";
import { WorkOrdersContainer, type WorkOrdersProps } from "#/workorders/list/WorkOrdersContainer";

const OfflineList = showWhenLoaded(
  loadOnce(
    async () =>
      (await import("#/offline/shared/WorkOrderListOfflineCacheContainer"))
        .WorkOrderListOfflineCacheContainer,
  ),
);

const WorkOrderCalendarContainer = showWhenLoaded(
  loadOnce(
    async () =>
      (await import("#/workorders/list/calendar/WorkOrderCalendarContainer")).WorkOrderCalendarContainer,
  ),
);

/** The root of the work orders' tab: their lists, or their calendar. */
export function WorkOrdersTabScreen({ componentId }: { componentId: string }) {
  const isOffline = useIsOffline();
  const onCreateWorkOrder = useCreateWorkOrder(componentId);
  const { view } = useWorkOrderList();
  const dispatch = useDispatch();
  const { featuresSheet } = useWelcome();
  useWorkOrdersTabStart();
  useOfflineWorkStart();
  useCachingFeed();

  // The top bar appears before the list does, and its buttons must work at once.
  useButtonPress(componentId, (buttonId) => {
    if (buttonId === "ToggleCalendarView")
      dispatch(updateWorkOrderListView(view === "CALENDAR" ? "LIST_TO_DO" : "CALENDAR"));
    else if (buttonId === "GoToWorkOrderListFilter")
      void navigation.push(componentId, getWorkOrderListFilterScreen(componentId));
    else if (buttonId === "GoToWorkOrderCreate") onCreateWorkOrder?.();
  });

  if (isOffline) return <OfflineList componentId={componentId} />;
  return (
    <OnboardingTourContainer componentId={componentId}>
      {featuresSheet}
      <UserUnreadsProvider getPendingRequestCount getUnreadRequestCount={false}>
        <FreezeWithSettings componentId={componentId}>
          <WorkOrdersTab componentId={componentId} onCreateWorkOrder={onCreateWorkOrder} />
        </FreezeWithSettings>
      </UserUnreadsProvider>
    </OnboardingTourContainer>
  );
}

function WorkOrdersTab({ componentId, onCreateWorkOrder }: WorkOrdersProps) {
  const { view, filters } = useWorkOrderFilters();
  const isFiltering = Object.keys(filters).length > 0;
  const canCreateWorkOrder = !!onCreateWorkOrder;
  const isCovered = useIsCovered(componentId);
  const today = useAtThisMoment((now) => startOfDay(now).getTime());

  useEffect(() => {
    navigation.mergeOptions(componentId, {
      topBar: {
        leftButtons: getWorkOrderListLeftButtons(view, isFiltering),
        rightButtons: getWorkOrderListRightButtons({ canCreateWorkOrder, isFiltering }),
      },
    });
  }, [componentId, view, isFiltering, canCreateWorkOrder]);

  useEffect(() => {
    if (!isCovered) Analytics.trackScreen("screens.workorders", { view });
  }, [isCovered, view]);

  if (view === "CALENDAR")
    return (
      <WorkOrderCalendarContainer
        // Each day it starts at that day: who opens the app in the morning would take yesterday's work for today's.
        key={today}
        componentId={componentId}
        onCreateWorkOrder={onCreateWorkOrder}
      />
    );
  return (
    <TipsAndNewsProvider>
      <WorkOrdersContainer componentId={componentId} onCreateWorkOrder={onCreateWorkOrder} />
    </TipsAndNewsProvider>
  );
}
