import { useRef, useState } from "react";
import { View } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { ProcedureHeader } from "#/procedures/shared/ProcedureHeader";
import { finishTyping } from "#/procedures/shared/typing";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { SAFE_AREA_ADJUSTMENT } from "#/ui/containers/screenHeights";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Banner, type BannerRecord } from "#/ui/feedback/Banner";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { useIsChoiceRunning } from "#/ui/sheets/ActionSheetProvider";
import { getRoomForFooter, WorkOrderDetailsFooterHeight } from "#/workorders/details/footer/WorkOrderFooter";
import { useFailedAnswers } from "#/workorders/details/procedure/useFailedAnswers";
import { useRowFilling } from "#/workorders/details/procedure/useRowFilling";
import { useRowWalk } from "#/workorders/details/procedure/useRowWalk";
import { useRowWindow } from "#/workorders/details/procedure/useRowWindow";
import { WorkOrderProcedureFooter } from "#/workorders/details/procedure/WorkOrderProcedureFooter";
import { WorkOrderProcedureRows } from "#/workorders/details/procedure/WorkOrderProcedureRows";
import { getWorkOrderName } from "#/workorders/shared/getWorkOrderName";
import { useStatusChange } from "#/workorders/shared/status/useStatusChange";
import { WorkOrderCompleteAnimation } from "#/workorders/shared/status/WorkOrderCompleteAnimation";
import { useWorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import type { LoadedWorkOrder } from "#/workorders/details/WorkOrderLoader";
import type { IWorkOrderDetailsFieldsFragment } from "#/workorders/shared/data/details/WorkOrderDetailsFieldsFragment.generated";

/** How far the view can be scrolled beyond the height of its content, with 10 points to spare. */
const BOTTOM_PADDING = (isAndroid ? 0 : WorkOrderDetailsFooterHeight + SAFE_AREA_ADJUSTMENT) - 10;

interface Props extends LoadedWorkOrder {
  procedure: IWorkOrderDetailsFieldsFragment;
}

export function WorkOrderProcedureContainer({
  componentId,
  workOrder,
  procedure,
  isOffline,
  offlineBanner,
}: Props) {
  const { rows } = procedure;
  const isReadOnly = workOrder.canFillProcedure === false;
  const scrollView = useRef<ScrollView>(null);
  const [banner, setBanner] = useState<BannerRecord | null>(null);
  const [isScrollNearBottom, setScrollNearBottom] = useState(false);
  const { rowWindow, hasJustGrown, followScroll, scrollToRow, onRowLayout, onHeaderLayout } = useRowWindow(
    rows,
    scrollView,
  );
  const walk = useRowWalk(rows, scrollToRow);
  const { failure, onCloseFailure, forgetRefused } = useFailedAnswers(workOrder, isOffline);
  const filling = useRowFilling({
    workOrderId: workOrder.id,
    rows,
    isOffline,
    focusedRowId: walk.focusedRowId,
    onFocusRow: walk.focusRow,
    forgetRefused,
  });
  const timer = useWorkOrderTimer(workOrder, isOffline);
  const change = useStatusChange({
    componentId,
    workOrder,
    isOffline,
    timer,
    onBanner: setBanner,
    goToOpenStep: walk.goToFirstUnfilledRow,
    onCompleted: () => void navigation.closeIfOnTop(componentId),
  });
  const isPicking = useIsChoiceRunning();
  const markDone = () => {
    finishTyping();
    change.confirmChangeStatus(IWorkOrderStatus.Done);
  };
  const hasNextRow = walk.nextRowId !== undefined;

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView
        scrollViewRef={scrollView}
        backgroundColor="backgroundShade"
        {...getRoomForFooter(workOrder.status, timer)}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={16}
        refreshControl={<AsyncRefreshControl />}
        onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
          // The browser tells late of the last movement: a signature may cover the steps by then, and leaves them no place.
          if (layoutMeasurement.height === 0) return;
          followScroll(contentOffset.y);
          setScrollNearBottom(
            layoutMeasurement.height + contentOffset.y >= contentSize.height + BOTTOM_PADDING,
          );
        }}
      >
        <ProcedureHeader
          procedure={procedure}
          // Several jobs at one place may have the same procedure.
          subject={`${workOrder.title}\n${getWorkOrderName(workOrder)}`}
          onLayout={onHeaderLayout}
        />
        {/* Sticks to the top, as a row that fails is mostly far down. */}
        <View>
          <Banner banner={failure} onRemove={onCloseFailure} />
          <Banner banner={banner ?? offlineBanner} onRemove={() => setBanner(null)} />
        </View>
        <WorkOrderProcedureRows
          {...filling}
          componentId={componentId}
          rows={rows}
          rowWindow={rowWindow}
          hasJustGrown={hasJustGrown}
          focusedRowId={walk.focusedRowId}
          skippedRows={walk.skippedRows}
          isReadOnly={isReadOnly}
          parentScrollViewRef={scrollView}
          onFocusRow={walk.focusRow}
          onLayout={onRowLayout}
          onScrollToNextUnfilledRow={hasNextRow ? walk.goToNextRow : undefined}
        />
      </FormScrollView>
      <WorkOrderProcedureFooter
        status={workOrder.status}
        timer={timer}
        onNext={hasNextRow && !isScrollNearBottom ? walk.goToNextRow : undefined}
        onMarkDone={workOrder.canChangeStatus ? markDone : undefined}
        isMarkingDone={change.isUpdating || isPicking}
      />
      {change.isCelebrating && <WorkOrderCompleteAnimation onDone={change.endCelebration} />}
    </KeyboardAvoidingWrapper>
  );
}
