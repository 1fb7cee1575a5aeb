import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { PauseIcon, PlayIcon, StopIcon, TimerIcon } from "#/ui/icons/actions";
import { RoundIconButton } from "#/workorders/shared/time/stopwatch/RoundIconButton";
import {
  type StopwatchSource,
  trackStopwatchEvent,
} from "#/workorders/shared/time/stopwatch/trackStopwatchEvent";
import {
  isStopwatchRunning,
  type SingleStopwatch,
} from "#/workorders/shared/time/stopwatch/useSingleStopwatch";
import { useStopwatchControls } from "#/workorders/shared/time/stopwatch/useStopwatchControls";

const StopWatchStatuses = {
  IDLE: { source: TimerIcon, color: "accent" },
  PLAY: { source: PlayIcon, color: "accent" },
  PAUSE: { source: PauseIcon, color: "important" },
  STOP: { source: StopIcon, color: "error" },
} as const;

export interface StopWatchIconButtonsProps {
  source: StopwatchSource;
  stopwatch: SingleStopwatch;
  onStopwatchStart: () => unknown;
  onStopwatchStop: () => Promise<unknown>;
}

export function StopWatchIconButtons({
  source,
  stopwatch,
  onStopwatchStart,
  onStopwatchStop,
}: StopWatchIconButtonsProps) {
  const { t } = useTranslation();
  const { pause, resume, stop, isLogging } = useStopwatchControls(source, stopwatch, onStopwatchStop);
  const { stopwatchState } = stopwatch;

  const start = () => {
    trackStopwatchEvent({ type: "Start", source });
    return onStopwatchStart();
  };

  if (!stopwatchState.startedAt)
    return (
      <RoundIconButton
        {...StopWatchStatuses.IDLE}
        label={t("work-orders-details::actions.startTimer")}
        onPress={start}
      />
    );
  return (
    <View style={[styles.row, isLogging && styles.logging]}>
      <RoundIconButton {...StopWatchStatuses.STOP} label={t("actions.stop")} onPress={stop} />
      {isStopwatchRunning(stopwatchState) ? (
        <RoundIconButton
          key="pause"
          {...StopWatchStatuses.PAUSE}
          label={t("actions.pause")}
          onPress={pause}
        />
      ) : (
        <RoundIconButton
          key="continue"
          {...StopWatchStatuses.PLAY}
          label={t("actions.continue")}
          onPress={isLogging ? undefined : resume}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 1.5 * baseUnit },
  logging: { opacity: 0.4 },
});
