import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { formatDurationToClock, getElapsedTime } from "#/i18n/durations";
import { ThemedText } from "#/ui/text/ThemedText";
import {
  isStopwatchRunning,
  type SingleStopwatch,
} from "#/workorders/shared/time/stopwatch/useSingleStopwatch";

/** Half a second, so that no second is skipped. */
const TICK = 500;

export function StopwatchClock({ stopwatch: { stopwatchState } }: { stopwatch: SingleStopwatch }) {
  const [elapsed, setElapsed] = useState(() => getElapsedTime(stopwatchState));
  useEffect(() => {
    const tick = () => setElapsed(getElapsedTime(stopwatchState));
    // In a list that was hidden, the clock shows the right time at once when the list comes back.
    tick();
    if (!isStopwatchRunning(stopwatchState)) return undefined;
    const timer = setInterval(tick, TICK);
    return () => clearInterval(timer);
  }, [stopwatchState]);

  return (
    <ThemedText role="timer" color="textDefault" size="Big" weight="SemiBold" style={styles.digits}>
      {formatDurationToClock(elapsed)}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ digits: { fontVariant: ["tabular-nums"] } });
