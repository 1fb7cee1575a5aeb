import { StyleSheet, View } from "react-native";
import { IReadingFrequencyType } from "#/data/schema.generated";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { useTexts } from "#/i18n/entityLabels";
import { readNumber } from "#/i18n/numbers";
import { Trans } from "#/i18n/Trans";
import { getReadingFrequencyText, type ReadingFrequency } from "#/meters/frequencies";
import { countDataPoints } from "#/meters/triggers/triggerModel";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  values: MeterTriggerForm;
  readingFrequency: ReadingFrequency;
  /** In minutes. */
  periodFromFrequency?: number;
  onFixItClick: () => void;
}

/** The rule in a sentence, and a warning if the period isn't the time in which the device gives so many readings. */
export function TriggerFrequencyNotice({
  values,
  readingFrequency,
  periodFromFrequency,
  onFixItClick,
}: Props) {
  const { t, i18n, labels } = useTexts();
  const period = readNumber(values.period ?? "");
  const renderSpan = (
    interval?: number | null,
    type: ReadingFrequency["type"] = IReadingFrequencyType.Minutly,
  ) => <ThemedText weight="Medium">{getReadingFrequencyText(i18n, type, interval)}</ThemedText>;

  return (
    <View style={styles.notice}>
      <ThemedText color="textSupporting" size="Small">
        <Trans
          i18nKey="meters::toTriggerValues"
          values={{
            numerator: countDataPoints(values.dataPointsNumerator),
            denominator: countDataPoints(values.dataPointsDenominator),
          }}
          components={{ frequency: renderSpan(period || periodFromFrequency) }}
        />
      </ThemedText>
      {!!period && period !== periodFromFrequency && (
        <Touchable onPress={onFixItClick}>
          <ThemedText color="warning" size="Small">
            <Trans
              i18nKey="meters::periodWarning"
              values={{ meter: labels.meter.toLowerCase() }}
              components={{
                typeInterval: renderSpan(readingFrequency.interval, readingFrequency.type),
                minutly: renderSpan(periodFromFrequency),
              }}
            />{" "}
            <ThemedText color="textEmphasis" weight="SemiBold">
              {t("meters::fixIt")}
            </ThemedText>
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: baseUnit, paddingHorizontal: 2 * baseUnit, paddingTop: 1.5 * baseUnit },
});
