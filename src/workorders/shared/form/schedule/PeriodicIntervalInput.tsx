import { useState } from "react";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { showNumber } from "#/i18n/numbers";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";
import { readMinutes } from "#/workorders/shared/form/schedule/recurrenceRules";

interface Props {
  /** In seconds. */
  value: number;
  onChange: (seconds: number) => void;
}

const countSeconds = (minutes: string): number => Math.max(0, readMinutes(minutes) ?? 0);

export function PeriodicIntervalInput({ value, onChange }: Props) {
  const { t } = useTranslation();
  // Kept apart from the interval, so that a half-typed "1." survives.
  const [typed, setTyped] = useState<string>();
  const text = typed !== undefined && countSeconds(typed) === value ? typed : showNumber(value / 60);
  const unit = t("dates::timeUnits.minute", { count: value === 60 ? ObjectCount.ONE : ObjectCount.MULTIPLE });

  return (
    <PaddedContainer>
      <NumberField
        read={readMinutes}
        aria-label={unit}
        keyboardType={ZLKeyboardTypes.PositiveNumbers}
        value={text}
        append={
          <ThemedText color="textSupporting" size="Normal">
            {unit}
          </ThemedText>
        }
        onChangeText={(next) => {
          setTyped(next);
          onChange(countSeconds(next));
        }}
      />
      <Spacer />
    </PaddedContainer>
  );
}
