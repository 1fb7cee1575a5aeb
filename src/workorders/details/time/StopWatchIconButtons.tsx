/*
 * Draws the buttons of one stopwatch: a single start button until it has a start time, then stop
 * beside either pause or continue. Each press is tracked first, then switches the inactivity
 * setting, then acts. Starting and stopping are left to the parent's callbacks, while pausing and
 * resuming go straight to the stopwatch. The only state kept here is whether a stop is still under
 * way.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { setIgnoreInactivityTimer } from "#/session/workstationActivity";
import { PauseIcon } from "#/ui/icons/PauseIcon";
import { PlayIcon } from "#/ui/icons/PlayIcon";
import { StopIcon } from "#/ui/icons/StopIcon";
import { TimerIcon } from "#/ui/icons/TimerIcon";
import { Dimensions } from "#/theme/Dimensions";
import { RoundIconButton } from "#/workorders/details/time/RoundIconButton";
import { type StopwatchSource, trackStopwatchEvent } from "#/workorders/details/time/trackStopwatchEvent";
import { isStopwatchRunning, type SingleStopwatch } from "#/workorders/details/time/useSingleStopwatch";

export const StopWatchStatuses = {
  IDLE: { source: TimerIcon, color: "accent" },
  PLAY: { source: PlayIcon, color: "accent" },
  PAUSE: { source: PauseIcon, color: "important" },
  STOP: { source: StopIcon, color: "error" },
} as const;

export interface StopWatchIconButtonsProps {
  source: StopwatchSource;
  stopwatch: SingleStopwatch;
  onStopwatchStart: () => unknown;
  /**
   * Has to return a promise: the buttons stay dimmed until it settles.
   */
  onStopwatchStop: () => Promise<unknown>;
}

/** A shared device signs nobody out while they measure their time. */
export function StopWatchIconButtons({
  source,
  stopwatch,
  onStopwatchStart,
  onStopwatchStop,
}: StopWatchIconButtonsProps) {
  const { t } = useTranslation();
  const [isLogging, setLogging] = useState(false);
  const { stopwatchState } = stopwatch;

  const start = () => {
    trackStopwatchEvent({ type: "Start", source });
    setIgnoreInactivityTimer(true);
    return onStopwatchStart();
  };
  const pause = () => {
    trackStopwatchEvent({ type: "Pause", source });
    // Still true while paused: a paused stopwatch counts as time being measured, and only stopping
    // ends that.
    setIgnoreInactivityTimer(true);
    stopwatch.stopStopwatch();
  };
  const resume = () => {
    trackStopwatchEvent({ type: "Continue", source });
    setIgnoreInactivityTimer(true);
    stopwatch.resumeStopwatch(stopwatchState);
  };
  const stop = () => {
    trackStopwatchEvent({ type: "Stop", source });
    setIgnoreInactivityTimer(false);
    setLogging(true);
    // Runs after a failure too, so that the row doesn't stay dimmed and continue can be pressed
    // again. The failure itself still reaches the caller.
    return onStopwatchStop().finally(() => setLogging(false));
  };

  // A paused stopwatch still has its start time, so it gets past this check and is offered
  // continue, not a fresh start.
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
        <RoundIconButton {...StopWatchStatuses.PAUSE} label={t("actions.pause")} onPress={pause} />
      ) : (
        <RoundIconButton
          {...StopWatchStatuses.PLAY}
          label={t("actions.continue")}
          // The stopwatch is about to go: what it counted on would be lost.
          onPress={isLogging ? undefined : resume}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 1.5 * Dimensions.baseUnit },
  logging: { opacity: 0.4 },
});
