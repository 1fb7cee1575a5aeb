import { type RefObject, useRef, useState } from "react";
import { View } from "react-native";
import { IDETAILS_TAB_SELECTED } from "#/layouts/props/workOrders";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Banner, type BannerRecord } from "#/ui/feedback/Banner";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { WorkOrderExpenditureSheetCreateContainer } from "#/workorders/details/costs/WorkOrderExpenditureSheetCreateContainer";
import { WorkOrderDetailsFooter } from "#/workorders/details/footer/WorkOrderDetailsFooter";
import { getRoomForFooter } from "#/workorders/details/footer/WorkOrderFooter";
import { useFailedAnswers } from "#/workorders/details/procedure/useFailedAnswers";
import { useStatusChange } from "#/workorders/shared/status/useStatusChange";
import { WorkOrderCompleteAnimation } from "#/workorders/shared/status/WorkOrderCompleteAnimation";
import { TIME_SOURCE, type WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import { WorkOrderTimeSheetCreateContainer } from "#/workorders/shared/time/WorkOrderTimeSheetCreateContainer";
import { useDetailsLinks } from "#/workorders/details/useDetailsLinks";
import { useMarkReadIfNew } from "#/workorders/details/useMarkReadIfNew";
import { WorkOrderDetailsView } from "#/workorders/details/view/WorkOrderDetailsView";
import type { LoadedWorkOrder } from "#/workorders/details/WorkOrderLoader";
import { WorkOrderTabs } from "#/workorders/details/WorkOrderTabs";
import { WorkOrderDetailsHeader } from "#/workorders/shared/WorkOrderDetailsHeader";

/** How far the view may be scrolled and still count as being at its top. */
const TOP = 50;

interface Props extends LoadedWorkOrder {
  timer: WorkOrderTimer;
  /** Kept while the person looks at the comments. A ref, as scrolling must not render the screen. */
  scrollOffsetRef: RefObject<number>;
  onTabChange: (index: number) => void;
}

/** The details tab. */
export function WorkOrderDetailsContainer({
  componentId,
  workOrder,
  isOffline,
  offlineBanner,
  timer,
  scrollOffsetRef,
  onTabChange,
}: Props) {
  const scrollView = useRef<ScrollView>(null);
  const heights = useRef({ screen: 0, content: 0, header: 0, aboveProcedure: 0 });
  const isRestored = useRef(false);
  const [isScrollAtTop, setScrollAtTop] = useState(true);
  // Content that fits on the screen can't be scrolled, and needs no button that leads further down.
  const [isLong, setLong] = useState(true);
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const [sheet, setSheet] = useState<"time" | "cost">();
  const closeSheet = () => setSheet(undefined);

  const links = useDetailsLinks(componentId, workOrder);
  const change = useStatusChange({
    componentId,
    workOrder,
    isOffline,
    timer,
    onBanner: setBanner,
  });
  useMarkReadIfNew(workOrder, isOffline);
  const { failure, onCloseFailure } = useFailedAnswers(workOrder, isOffline);
  const unreadCommentsCount = workOrder.comments?.unreadCount ?? 0;

  function restoreOffset() {
    if (!isRestored.current && scrollOffsetRef.current > 0)
      scrollView.current?.scrollTo({ y: scrollOffsetRef.current, animated: false });
    isRestored.current = true;
  }

  function measure(changes: { screen: number } | { content: number }) {
    const { screen, content } = Object.assign(heights.current, changes);
    // In a browser a covered screen has no height.
    if (screen > 0 && content > 0) setLong(content - screen > TOP);
  }

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView
        scrollViewRef={scrollView}
        backgroundColor="backgroundShade"
        {...getRoomForFooter(workOrder.status, timer)}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        refreshControl={isOffline ? undefined : <AsyncRefreshControl />}
        onLayout={({ nativeEvent }) => measure({ screen: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => {
          measure({ content });
          restoreOffset();
        }}
        onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
          // A browser reports the end of a scroll late, and as 0 if the view is gone or covered by then.
          if (contentSize.height === 0) return;
          scrollOffsetRef.current = contentOffset.y;
          setScrollAtTop(contentOffset.y <= TOP);
        }}
      >
        <View onLayout={({ nativeEvent }) => (heights.current.header = nativeEvent.layout.height)}>
          <WorkOrderDetailsHeader
            title={workOrder.title}
            archivedAt={workOrder.archivedAt}
            previous={workOrder.previous}
            unreadCommentsCount={unreadCommentsCount}
            onShowMessagesTab={
              workOrder.canSeeComments ? () => onTabChange(IDETAILS_TAB_SELECTED.COMMENTS) : undefined
            }
          />
        </View>
        <View>
          {workOrder.canSeeComments && (
            <WorkOrderTabs
              currentTabIndex={IDETAILS_TAB_SELECTED.DETAILS}
              unreadCommentsCount={unreadCommentsCount}
              onTabChange={onTabChange}
            />
          )}
          <Banner banner={failure} onRemove={onCloseFailure} />
          <Banner banner={banner ?? offlineBanner} onRemove={() => setBanner(null)} />
        </View>
        <WorkOrderDetailsView
          {...links}
          workOrder={workOrder}
          isOffline={isOffline}
          statusIsUpdating={change.isUpdating}
          onChangeStatus={change.confirmChangeStatus}
          onToggleTimeSheet={() => setSheet("time")}
          onToggleExpenditureSheet={() => setSheet("cost")}
          onLayoutAboveProcedure={({ nativeEvent }) =>
            (heights.current.aboveProcedure = nativeEvent.layout.height)
          }
        />
      </FormScrollView>
      <WorkOrderDetailsFooter
        status={workOrder.status}
        timer={timer}
        offersProcedure={!!workOrder.form && isScrollAtTop && isLong}
        // The tabs stay in sight, so their height doesn't count.
        onScrollToProcedureRow={() =>
          scrollView.current?.scrollTo({ y: heights.current.header + heights.current.aboveProcedure })
        }
      />
      <WorkOrderTimeSheetCreateContainer
        workOrderId={workOrder.id}
        show={sheet === "time"}
        from={TIME_SOURCE}
        onClose={closeSheet}
      />
      {sheet === "cost" && (
        <WorkOrderExpenditureSheetCreateContainer workOrderId={workOrder.id} onClose={closeSheet} />
      )}
      {change.isCelebrating && <WorkOrderCompleteAnimation onDone={change.endCelebration} />}
    </KeyboardAvoidingWrapper>
  );
}
