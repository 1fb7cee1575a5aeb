import { format } from "date-fns";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useTranslation } from "#/i18n/i18n";
import { showNumber } from "#/i18n/numbers";
import { labelTimes } from "#/meters/readings/history/labelTimes";
import {
  CHART_HEIGHT,
  type ChartReading,
  LABEL_GAP,
  layOutChart,
  TIME_LABEL_WIDTH,
} from "#/meters/readings/history/layOutChart";
import { Colors } from "#/theme/Colors";
import { useLayout } from "#/ui/hooks/useLayout";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Isn't drawn. Screen readers say it, followed by the range of the values and of the times. */
  title: string;
  unit: string;
  meterReadings: readonly ChartReading[];
}

const LABEL_HEIGHT = 16;

export function MeterReadingsChart({ title, unit, meterReadings }: Props) {
  const { dateLocale: locale } = useTranslation().i18n;
  const { width, onLayout } = useLayout();
  const { box, path, times, values, timeMarks, valueMarks } = layOutChart(meterReadings, width);

  const timeLabels = labelTimes(
    timeMarks.map(({ time }) => time),
    locale,
  );
  const period = times.map((time) => format(time, "PPp", { locale })).join(" – ");
  const grid = valueMarks.map(({ y }) => `M${box.left} ${y}H${box.right}`).join("");
  const axes = `M${box.left} ${box.top}V${box.bottom}H${box.right}${timeMarks.map(({ x }) => `M${x} ${box.bottom}v4`).join("")}`;

  return (
    <View
      accessible
      role="img"
      aria-label={`${title} (${meterReadings.length}): ${values.map((value) => showNumber(value)).join(" – ")} ${unit}, ${period}`}
      style={styles.chart}
      onLayout={onLayout}
    >
      {width > 0 && (
        <>
          <Svg width={width} height={CHART_HEIGHT}>
            <Path d={grid} fill="none" stroke={Colors.borderSubtle} strokeDasharray="4 4" />
            <Path d={axes} fill="none" stroke={Colors.borderDefault} />
            <Path
              d={path}
              fill="none"
              stroke={Colors.accent}
              strokeWidth={2}
              strokeLinejoin="round"
              strokeLinecap="round"
            />
          </Svg>
          {valueMarks.map(({ label, y }) => (
            <ThemedText
              key={y}
              allowFontScaling={false}
              textAlign="right"
              style={[styles.label, { top: y - LABEL_HEIGHT / 2, right: width - box.left + LABEL_GAP }]}
            >
              {label}
            </ThemedText>
          ))}
          {timeMarks.map(({ x }, index) => (
            <ThemedText
              key={x}
              allowFontScaling={false}
              textAlign="center"
              style={[
                styles.label,
                styles.time,
                {
                  top: box.bottom + LABEL_GAP,
                  left: Math.min(x - TIME_LABEL_WIDTH / 2, width - TIME_LABEL_WIDTH),
                },
              ]}
            >
              {timeLabels[index]}
            </ThemedText>
          ))}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: CHART_HEIGHT, backgroundColor: Colors.backgroundDefault },
  label: { position: "absolute", color: Colors.textSupporting, fontSize: 12, lineHeight: LABEL_HEIGHT },
  time: { width: TIME_LABEL_WIDTH },
});
