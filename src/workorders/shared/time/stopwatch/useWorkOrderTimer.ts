import { useDispatch } from "react-redux";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { IWorkOrderStatus, IWorkOrderTimeType } from "#/data/schema.generated";
import { setInitialStopwatchState, useStopwatchStates } from "#/data/store/stopwatch";
import { useTexts } from "#/i18n/entityLabels";
import { useOfflineUpdatePendingMutation } from "#/offline/shared/useOfflineUpdatePendingMutation";
import { showAlert } from "#/platform/controls/showAlert";
import { triggerHaptic } from "#/platform/device/haptics";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isModuleAvailable, useOrganizationFlags } from "#/session/organizationFlags";
import { useBooleanState } from "#/ui/hooks/useBooleanState";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { logStopwatch } from "#/workorders/shared/time/stopwatch/logStopwatch";
import { useSingleStopwatch } from "#/workorders/shared/time/stopwatch/useSingleStopwatch";
import { chooseStatus } from "#/workorders/shared/status/chooseStatus";
import { useChangeWorkOrderStatusMutation } from "#/workorders/shared/status/useChangeWorkOrderStatusMutation";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";

/** Names the details and the procedure in reports about time. */
export const TIME_SOURCE = "WorkOrderDetailsSwitcherContainer";

export type WorkOrderTimer = ReturnType<typeof useWorkOrderTimer>;

/** The stopwatch of the work order that is being worked on. */
export function useWorkOrderTimer(workOrder: DetailedWorkOrder, isOffline: boolean) {
  const { t, labels } = useTexts();
  const { organization } = useAuthUserRole();
  const { workOrderTimeModule } = useOrganizationFlags();
  const { id: workOrderId, status, canChangeStatus } = workOrder;
  const dispatch = useDispatch();
  const [showsSheet, openSheet, closeSheet] = useBooleanState();
  const stopwatch = useSingleStopwatch(workOrderId);
  const otherIds = Object.keys(useStopwatchStates())
    .map(Number)
    .filter((id) => id !== workOrderId);
  const changeStatus = useChangeWorkOrderStatusMutation();
  const updatePending = useOfflineUpdatePendingMutation(organization?.id ?? 0);

  // The latest one, also after the question about other timers: a colleague may have finished the work meanwhile.
  const moveToInProgress = useMemoizedCallback(() => {
    const change = { status: IWorkOrderStatus.InProgress };
    if (!canChangeStatus || status === change.status || status === IWorkOrderStatus.Done) return;
    triggerHaptic("impactMedium");
    if (isOffline) void updatePending(workOrderId, change);
    else void runSingleMutation(changeStatus({ variables: { input: { ...change, workOrderId } } }));
  });

  function begin() {
    chooseStatus(workOrderId);
    moveToInProgress();
    dispatch(
      setInitialStopwatchState({
        baseTime: 0,
        organizationId: organization?.id,
        workOrderTimeForm: { workOrderId, type: IWorkOrderTimeType.Work },
      }),
    );
  }

  function start() {
    const count = otherIds.length;
    if (count === 0) begin();
    else
      showAlert(
        t("work-orders-details::activeTimerOnOtherWorkOrder", { ...labels, count }),
        undefined,
        [
          {
            text: t("work-orders-details::actions.stopOther", { count }),
            onPress: () => {
              // All stop now, however long logging their time takes.
              for (const id of otherIds) void logStopwatch(id, TIME_SOURCE);
              begin();
            },
          },
          { text: t("work-orders-details::actions.keepOther", { count }), onPress: begin },
        ],
        { canBeLeft: true },
      );
  }

  const isActive = stopwatch.stopwatchState.startedAt !== 0;

  return {
    stopwatch,
    /** A stopwatch that runs already can be stopped, whatever has become of the work order. */
    isAvailable: isModuleAvailable(workOrderTimeModule) && (isActive || !!workOrder.canCreateOwnTime),
    /** Running or paused. */
    isActive,
    sheet: showsSheet && { workOrderId, onClose: closeSheet },
    openSheet,
    start,
    /** False if its time couldn't be logged; the person has been told. True also where there is no stopwatch. */
    stop: () => logStopwatch(workOrderId, TIME_SOURCE),
  };
}
