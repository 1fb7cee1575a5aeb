import { StyleSheet, View } from "react-native";
import { useEntityLabels } from "#/i18n/entityLabels";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";
import { Touchable } from "#/ui/controls/Touchable";
import { getWorkOrderPlace, type Placed } from "#/workorders/shared/getWorkOrderName";
import { StopwatchClock } from "#/workorders/shared/time/stopwatch/StopwatchClock";
import {
  StopWatchIconButtons,
  type StopWatchIconButtonsProps,
} from "#/workorders/shared/time/stopwatch/StopWatchIconButtons";
import { useIsBeingLogged } from "#/workorders/shared/time/stopwatch/logStopwatch";
import { getTimeTypeLabel } from "#/workorders/shared/time/timeTypes";
import { trackStopwatchEvent } from "#/workorders/shared/time/stopwatch/trackStopwatchEvent";

export interface TimedWorkOrder extends Placed {
  id: number;
  seqId?: number | null;
  title?: string | null;
}

interface Props extends StopWatchIconButtonsProps {
  /** Absent where the list doesn't hold it. */
  workOrder?: TimedWorkOrder;
  onWorkOrderPress: (workOrderId: number) => void;
  onTimePress: () => void;
}

export function StopwatchSectionItem({ workOrder, onWorkOrderPress, onTimePress, ...buttons }: Props) {
  const labels = useEntityLabels();
  const { source, stopwatch } = buttons;
  const { workOrderId, type } = stopwatch.stopwatchState.workOrderTimeForm;
  const isLogging = useIsBeingLogged(workOrderId);
  const place = workOrder && getWorkOrderPlace(workOrder, 2);
  const name = workOrder ? `#${workOrder.seqId} ${workOrder.title}` : `${labels.workOrder} (${workOrderId})`;
  return (
    <View role="group" aria-label={place ? `${name}, ${place}` : name} style={styles.row}>
      <StopWatchIconButtons {...buttons} />
      <View style={styles.lines}>
        <Touchable style={styles.title} onPress={() => onWorkOrderPress(workOrderId)}>
          <ThemedText color="textDefault" size="Medium" numberOfLines={1}>
            {name}
          </ThemedText>
          {!!place && (
            <ThemedText color="textSupporting" size="Small">
              {place}
            </ThemedText>
          )}
        </Touchable>
        <Touchable
          style={styles.time}
          disabled={isLogging}
          onPress={() => {
            onTimePress();
            trackStopwatchEvent({ type: "TimePress", source });
          }}
        >
          <StopwatchClock stopwatch={stopwatch} />
          <ThemedText color="textEmphasis" size="Small" numberOfLines={1} style={styles.type}>
            {getTimeTypeLabel(type)}
          </ThemedText>
        </Touchable>
      </View>
    </View>
  );
}

/** Each line can be touched in its half of the row, though both texts stand close together in the middle. */
const LINE_HEIGHT = 44;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * baseUnit,
    paddingHorizontal: 1.5 * baseUnit,
    borderBottomWidth: borderWidth,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.ultraLightBlue,
  },
  lines: { flex: 1 },
  title: {
    minHeight: LINE_HEIGHT,
    justifyContent: "flex-end",
    paddingTop: baseUnit,
    paddingBottom: 0.5 * baseUnit,
  },
  type: { flexShrink: 1 },
  time: { minHeight: LINE_HEIGHT, flexDirection: "row", alignItems: "baseline", gap: baseUnit },
});
