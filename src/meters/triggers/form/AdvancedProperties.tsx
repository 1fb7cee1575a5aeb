import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { useTranslation } from "#/i18n/i18n";
import { readCount, showNumber } from "#/i18n/numbers";
import type { Meter } from "#/meters/details/Meter";
import { isIoTDevice } from "#/meters/measurementTypes";
import { TriggerFrequencyNotice } from "#/meters/triggers/form/TriggerFrequencyNotice";
import {
  countDataPoints,
  getTriggerPeriodFromMeterFrequency,
  withDenominator,
  withNumerator,
} from "#/meters/triggers/triggerModel";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Touchable } from "#/ui/controls/Touchable";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { Chevron } from "#/ui/rows/Chevron";
import { SectionTitle } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  meter: Meter;
  values: MeterTriggerForm;
  /** A field holds no number. Its error mustn't be hidden. */
  isFaulty: boolean;
  onChange: (changes: Partial<MeterTriggerForm>) => void;
}

/** For rules like "3 of 5 readings within 10 minutes". */
export function AdvancedProperties({ meter, values, isFaulty, onChange }: Props) {
  const { t } = useTranslation();
  const [isOpened, setOpened] = useState(false);
  const isOpen = isOpened || isFaulty;
  /** Each number follows the other as it was before: whoever types "10" passes "1", which mustn't make a "3" a "1". */
  const [entered, setEntered] = useState(values);
  const { readingFrequency } = meter;
  const periodFromFrequency = getTriggerPeriodFromMeterFrequency(
    countDataPoints(values.dataPointsDenominator),
    readingFrequency,
  );

  const renderCount = (label: string, value: string, follow: typeof withNumerator) => (
    <View style={styles.count}>
      <NumberField
        read={readCount}
        aria-label={label}
        placeholder="1"
        keyboardType={ZLKeyboardTypes.PositiveIntegers}
        value={value}
        onFocus={() => setEntered(values)}
        onChangeText={(text) => onChange(follow(text, entered))}
      />
    </View>
  );

  return (
    <>
      <Touchable aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpened(!isOpen)}>
        <Chevron direction={isOpen ? "down" : "right"} fill={Colors.iconEmphasis} />
        <ThemedText color="textEmphasis" size="Normal">
          {t("meters::advancedProperties")}
        </ThemedText>
      </Touchable>
      {isOpen && (
        <>
          <SectionTitle>{t("meters::dataPoints")}</SectionTitle>
          <View style={styles.counts}>
            {renderCount(t("meters::dataPoints"), values.dataPointsNumerator, withNumerator)}
            <ThemedText color="textDefault" size="Normal">
              {t("meters::of")}
            </ThemedText>
            {renderCount(t("meters::of").trim(), values.dataPointsDenominator, withDenominator)}
          </View>
        </>
      )}
      {isOpen && meter.canUseTriggerPeriod && (
        <>
          <SectionTitle>{t("period")}</SectionTitle>
          <PaddedContainer>
            <NumberField
              aria-label={t("period")}
              placeholder={showNumber(periodFromFrequency ?? 5)}
              keyboardType={ZLKeyboardTypes.PositiveNumbers}
              value={values.period ?? ""}
              append={t("meters::minute")}
              onChangeText={(period) => onChange({ period })}
            />
          </PaddedContainer>
        </>
      )}
      {readingFrequency && isIoTDevice(meter) && (
        <TriggerFrequencyNotice
          values={values}
          readingFrequency={readingFrequency}
          periodFromFrequency={periodFromFrequency}
          onFixItClick={() => onChange({ period: null })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    padding: 2 * baseUnit,
    paddingBottom: baseUnit,
  },
  counts: { flexDirection: "row", alignItems: "center", gap: baseUnit, paddingHorizontal: 2 * baseUnit },
  count: { flex: 1 },
});
