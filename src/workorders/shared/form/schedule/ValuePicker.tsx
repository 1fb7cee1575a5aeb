/*
 * Shows one number out of a list as a labelled field that opens a ChoiceSheet with the options.
 * The only state here is whether that sheet is open; the chosen value belongs to the parent, which
 * has to pass the new one back in before the field shows it.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { type Choice, ChoiceSheet } from "#/ui/sheets/ChoiceSheet";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  label: string;
  options: readonly Choice<number>[];
  /**
   * May be absent from the options; the field then shows the bare number.
   */
  value: number;
  onChange: (value: number) => void;
}

/** A drop-down list. Its values open in a sheet of their own, where each has room for a gloved finger. */
export function ValuePicker({ label, options, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  // With options for 12 and 24 and a value of 36, find gives undefined and the text is "36". The
  // same text completes the accessibility label, so a screen reader hears the current value.
  const text = options.find((option) => option.value === value)?.label ?? String(value);

  return (
    <PaddedContainer>
      <ThemedText color="textDefault" size="Small" weight="SemiBold">
        {label}
      </ThemedText>
      <Touchable
        aria-label={`${label} ${text}`}
        aria-expanded={isOpen}
        style={styles.field}
        onPress={() => setOpen(true)}
      >
        <ThemedText color="textDefault" size="Normal" style={styles.text}>
          {text}
        </ThemedText>
        <Chevron direction="down" />
      </Touchable>
      <ChoiceSheet
        show={isOpen}
        title={label}
        options={options}
        selected={value}
        onChange={onChange}
        onClose={() => setOpen(false)}
      />
    </PaddedContainer>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 6 * baseUnit,
    marginTop: baseUnit,
    marginBottom: 2 * baseUnit,
    paddingHorizontal: 1.5 * baseUnit,
    borderWidth: 1,
    borderRadius: baseUnit / 2,
    borderColor: Colors.borderStrong,
  },
  text: { flex: 1 },
});
