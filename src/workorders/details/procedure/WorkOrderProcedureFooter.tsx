import { StyleSheet } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ChevronIcon } from "#/ui/icons/actions";
import { CheckmarkIcon } from "#/ui/icons/states";
import { StartTimerButton } from "#/workorders/details/footer/StartTimerButton";
import { StopwatchControlBar } from "#/workorders/details/footer/StopwatchControlBar";
import { WorkOrderFooter } from "#/workorders/details/footer/WorkOrderFooter";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";

interface Props {
  status: IWorkOrderStatus;
  timer: WorkOrderTimer;
  /** Given while there is an unfilled row to go on to. */
  onNext?: () => void;
  /** Given to those who may change the status. */
  onMarkDone?: () => void;
  /** The last answers and files are being saved first. */
  isMarkingDone: boolean;
}

export function WorkOrderProcedureFooter({ status, timer, onNext, onMarkDone, isMarkingDone }: Props) {
  const { t } = useTranslation();
  const isPanel = timer.isAvailable && timer.isActive;
  const look = isPanel
    ? { isRound: true, isFlex: false, style: styles.pill }
    : { sharesRow: true, shadow: true };
  const mainButton = onNext ? (
    <Button key="next" {...look} text={t("actions.next")} rightIcon={ChevronIcon} onPress={onNext} />
  ) : (
    onMarkDone && (
      <Button
        key="done"
        {...look}
        text={t("work-orders-details::actions.markDone")}
        btnStyle="success"
        icon={CheckmarkIcon}
        disabled={isMarkingDone}
        onPress={onMarkDone}
      />
    )
  );
  return (
    <WorkOrderFooter status={status} timer={timer} isPanel={isPanel}>
      {isPanel ? (
        <StopwatchControlBar
          source="WorkOrderProcedureFooter"
          timer={timer}
          extraButton={status !== IWorkOrderStatus.Done && mainButton}
        />
      ) : (
        <>
          {timer.isAvailable && <StartTimerButton onPress={timer.start} />}
          {mainButton}
        </>
      )}
    </WorkOrderFooter>
  );
}

const styles = StyleSheet.create({ pill: { flexShrink: 1, paddingHorizontal: 1.5 * baseUnit } });
