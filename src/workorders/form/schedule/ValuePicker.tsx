import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { Dimensions } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { SectionTitle } from "#/ui/rows/Section";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { ThemedText } from "#/ui/text/ThemedText";

export interface ValueOption {
  value: number;
  label: string;
}

interface Props {
  label: string;
  options: readonly ValueOption[];
  value: number;
  onChange: (value: number) => void;
}

/** A drop-down list. Its values open in a sheet of their own, where each has room for a gloved finger. */
export function ValuePicker({ label, options, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const index = options.findIndex((option) => option.value === value);
  const text = options[index]?.label ?? String(value);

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
        <View style={styles.arrow}>
          <Chevron />
        </View>
      </Touchable>
      <OptionsSheet
        show={isOpen}
        startOffset={Math.max(0, index - ROWS_ABOVE_CHOICE) * ROW_HEIGHT}
        options={options}
        getId={(option) => option.value}
        components={{
          Header: <SectionTitle>{label}</SectionTitle>,
          Row: (option, _index, onCloseSheet) => (
            <OptionRow
              option={option}
              label={() => (
                <ThemedText color="textDefault" size="Normal">
                  {option.label}
                </ThemedText>
              )}
              isSelected={option.value === value}
              allowToggle
              height={ROW_HEIGHT}
              onPress={() => {
                onChange(option.value);
                void onCloseSheet();
              }}
            />
          ),
        }}
        onClose={() => setOpen(false)}
      />
    </PaddedContainer>
  );
}

const { baseUnit } = Dimensions;
const ROW_HEIGHT = 6 * baseUnit;
const ROWS_ABOVE_CHOICE = 4;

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
  arrow: { transform: [{ rotate: "90deg" }] },
});
