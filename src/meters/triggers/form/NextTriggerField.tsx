import { useTexts } from "#/i18n/entityLabels";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import { NumberField } from "#/ui/inputs/NumberField";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { SectionTitle } from "#/ui/rows/Section";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  projection: string;
  value: string;
  /** The person has typed a value in place of the projection. */
  isTyped: boolean;
  unit: string;
  errorText?: string;
  /** Called without a value to return to the projection. */
  onChange: (value?: string) => void;
}

/** The reading at which the trigger creates its next work order. After a tap, another one can be typed. */
export function NextTriggerField({ projection, value, isTyped, unit, errorText, onChange }: Props) {
  const { t, labels } = useTexts();
  const title = t("meters::nextWorkOrder", { ...labels, value: "", unit: "" }).trim();

  return (
    <>
      <SectionTitle action={isTyped && <CloseIconButton onPress={() => onChange(undefined)} />}>
        {title}
      </SectionTitle>
      <PaddedContainer>
        {isTyped ? (
          <NumberField
            autoFocus
            aria-label={title}
            placeholder={projection}
            keyboardType={ZLKeyboardTypes.AllNumbers}
            value={value}
            append={unit}
            errorText={errorText}
            onChangeText={onChange}
          />
        ) : (
          <Touchable hitSlop={12} onPress={() => onChange(projection)}>
            <ThemedText color="textEmphasis" size="Normal" weight="SemiBold">
              {`${projection} ${unit}`}
            </ThemedText>
          </Touchable>
        )}
      </PaddedContainer>
    </>
  );
}
