import { IWorkOrderStatus } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { Button } from "#/ui/controls/Button";
import { ChevronIcon } from "#/ui/icons/actions";
import { StartTimerButton } from "#/workorders/details/footer/StartTimerButton";
import { StopwatchControlBar } from "#/workorders/details/footer/StopwatchControlBar";
import { WorkOrderFooter } from "#/workorders/details/footer/WorkOrderFooter";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";

interface Props {
  status: IWorkOrderStatus;
  timer: WorkOrderTimer;
  /** The work order has a procedure, further down. */
  offersProcedure: boolean;
  onScrollToProcedureRow: () => void;
}

/** One thing at a time: the way to the procedure, the stopwatch, or its start. */
export function WorkOrderDetailsFooter({ status, timer, offersProcedure, onScrollToProcedureRow }: Props) {
  const { t, labels } = useTexts();
  if (offersProcedure && status !== IWorkOrderStatus.Done)
    return (
      <WorkOrderFooter status={status} timer={timer} isPanel={false}>
        <Button
          text={t("procedures::viewProcedure", labels)}
          rightIcon={ChevronIcon}
          shadow
          onPress={onScrollToProcedureRow}
        />
      </WorkOrderFooter>
    );
  if (!timer.isAvailable) return null;
  return (
    <WorkOrderFooter status={status} timer={timer} isPanel={timer.isActive}>
      {timer.isActive ? (
        <StopwatchControlBar source="WorkOrderDetailsFooter" timer={timer} />
      ) : (
        <StartTimerButton onPress={timer.start} />
      )}
    </WorkOrderFooter>
  );
}
