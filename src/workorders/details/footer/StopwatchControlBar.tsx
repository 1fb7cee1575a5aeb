import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { hasLargeLetters } from "#/platform/device/deviceClasses";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { PauseIcon, PlayIcon, StopIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";
import { StopwatchClock } from "#/workorders/shared/time/stopwatch/StopwatchClock";
import {
  type StopwatchSource,
  trackStopwatchEvent,
} from "#/workorders/shared/time/stopwatch/trackStopwatchEvent";
import { isStopwatchRunning } from "#/workorders/shared/time/stopwatch/useSingleStopwatch";
import { useStopwatchControls } from "#/workorders/shared/time/stopwatch/useStopwatchControls";
import type { WorkOrderTimer } from "#/workorders/shared/time/stopwatch/useWorkOrderTimer";
import { getTimeTypeLabel2 } from "#/workorders/shared/time/timeTypes";

const StopWatchStatuses = {
  PLAY: { btnStyle: "success", rightIcon: PlayIcon, iconSmall: true },
  PAUSE: { btnStyle: "lightWarning", icon: PauseIcon },
  STOP: { btnStyle: "danger", icon: StopIcon, iconSmall: true },
} as const;

/** In a narrower window "Pause" leaves its text out, so that the button beside it keeps its own. */
const ROOM_FOR_TWO_TEXTS = 400;

interface Props {
  source: StopwatchSource;
  timer: WorkOrderTimer;
  /** After "Pause". */
  extraButton?: ReactNode;
}

/** The clock and the buttons of a started stopwatch. A running one is paused before it can be stopped. */
export function StopwatchControlBar({ source, timer, extraButton }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { stopwatch } = timer;
  const { pause, resume, stop, isLogging } = useStopwatchControls(source, stopwatch, timer.stop);
  const { type } = stopwatch.stopwatchState.workOrderTimeForm;
  const pill = { isRound: true, isFlex: false, style: styles.pill };

  return (
    <>
      <Touchable
        style={styles.clock}
        disabled={isLogging}
        onPress={() => {
          timer.openSheet();
          trackStopwatchEvent({ type: "TimePress", source });
        }}
      >
        <ThemedText color="textEmphasis" size="Smaller" numberOfLines={1}>
          {getTimeTypeLabel2({ t }, type)}
        </ThemedText>
        <StopwatchClock stopwatch={stopwatch} />
      </Touchable>
      {isStopwatchRunning(stopwatch.stopwatchState) ? (
        <>
          <Button
            {...pill}
            key="pause"
            {...StopWatchStatuses.PAUSE}
            iconOnly={!!extraButton && width < ROOM_FOR_TWO_TEXTS}
            text={t("actions.pause")}
            onPress={pause}
          />
          {extraButton}
        </>
      ) : (
        <>
          <Button
            {...pill}
            key="stop"
            {...StopWatchStatuses.STOP}
            iconOnly={hasLargeLetters}
            text={t("actions.stop")}
            disabled={isLogging}
            onPress={() => void stop()}
          />
          <Button
            {...pill}
            key="resume"
            {...StopWatchStatuses.PLAY}
            iconOnly={hasLargeLetters}
            text={t("actions.resume")}
            disabled={isLogging}
            onPress={resume}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  clock: { flex: 1, minWidth: 84 },
  pill: { flexShrink: 1, minWidth: 43, minHeight: 43, paddingHorizontal: 1.25 * baseUnit },
});
