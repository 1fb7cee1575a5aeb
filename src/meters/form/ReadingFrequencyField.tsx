import { useRef } from "react";
import { View } from "react-native";
import type { MeterForm } from "#/data/store/meterForm";
import { useTexts } from "#/i18n/entityLabels";
import { readCount } from "#/i18n/numbers";
import { frequencyOptions, readingFrequencyAppendTextLocalized } from "#/meters/frequencies";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SectionTitle } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  values: MeterForm;
  errorText?: string;
  onChange: (changes: Partial<MeterForm>) => void;
  /** Called when a choice has brought up the interval's field, which may lie out of sight. */
  onIntervalShown: () => void;
}

export function ReadingFrequencyField({ values, errorText, onChange, onIntervalShown }: Props) {
  const { t, labels } = useTexts();
  const wasChosen = useRef(false);
  const { readingFrequencyType: type, readingFrequencyInterval: interval } = values;
  const options = frequencyOptions[values.measurementType] ?? [];

  return (
    <>
      <Spacer.Small />
      <SectionTitle>{t("meters::readingFrequency", labels)}</SectionTitle>
      <PaddedContainer>
        <SegmentedControl
          values={options.map((option) =>
            option
              ? t(readingFrequencyAppendTextLocalized[option], { count: 1 })
              : t("meters::frequencyTypes.none"),
          )}
          selectedIndex={options.indexOf(type)}
          onTabPress={(index) => {
            wasChosen.current = true;
            onChange({ readingFrequencyType: options[index] ?? null, readingFrequencyInterval: interval });
          }}
        />
        {type && (
          <View onLayout={() => wasChosen.current && onIntervalShown()}>
            <Spacer />
            <ThemedText color="textDefault" size="Normal">
              {t("meters::expectReading")}
            </ThemedText>
            <Spacer.Small />
            <NumberField
              read={readCount}
              aria-label={t("meters::expectReading")}
              placeholder="1"
              keyboardType={ZLKeyboardTypes.PositiveIntegers}
              value={interval}
              errorText={errorText}
              append={t(readingFrequencyAppendTextLocalized[type], { count: readCount(interval) || 1 })}
              onChangeText={(text) =>
                onChange({ readingFrequencyType: type, readingFrequencyInterval: text })
              }
            />
          </View>
        )}
      </PaddedContainer>
      <Spacer />
    </>
  );
}
