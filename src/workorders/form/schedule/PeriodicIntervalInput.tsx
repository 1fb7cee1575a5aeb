import { useState } from "react";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";
import { minutesToSeconds } from "#/workorders/form/schedule/recurrenceRules";

interface Props {
  /** In seconds. */
  value: number;
  onChange: (seconds: number) => void;
}

export function PeriodicIntervalInput({ value, onChange }: Props) {
  const { t } = useTranslation();
  // Kept apart from the interval, so that a half-typed "1." survives.
  const [typed, setTyped] = useState<string>();
  const text = typed !== undefined && minutesToSeconds(typed) === value ? typed : String(value / 60);
  const unit = t("dates::timeUnits.minute", { count: value === 60 ? ObjectCount.ONE : ObjectCount.MULTIPLE });

  return (
    <PaddedContainer>
      <BorderedTextInput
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
          onChange(minutesToSeconds(next));
        }}
      />
      <Spacer />
    </PaddedContainer>
  );
}
