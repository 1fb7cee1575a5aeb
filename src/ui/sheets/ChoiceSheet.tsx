import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { FieldInfoText } from "#/ui/inputs/FieldInfoText";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { ThemedText } from "#/ui/text/ThemedText";

export interface Choice<Value> {
  value: Value;
  label: string;
  image?: ReactNode;
}

interface Props<Value> {
  show: boolean;
  title: string;
  helpText?: string;
  options: readonly Choice<Value>[];
  selected?: string | number | null;
  /** Of the labels. */
  textAlign?: "center";
  /** Called as soon as the sheet has closed, before anybody can tap the screen below. */
  onChange: (value: Value) => void;
  onClose: () => void;
}

const ROW_HEIGHT = 50;
const ROWS_ABOVE_SELECTED = 4;

/**
 * One of several values. A long list opens at the selected one. That can be tapped too: it takes back a choice that is
 * still being saved.
 */
export function ChoiceSheet<Value extends string | number>({
  show,
  title,
  helpText,
  options,
  selected,
  textAlign,
  onChange,
  onClose,
}: Props<Value>) {
  const chosen = useRef<Value>(undefined);
  const selectedIndex = options.findIndex(({ value }) => value === selected);

  function finish() {
    const value = chosen.current;
    chosen.current = undefined;
    onClose();
    if (value !== undefined) onChange(value);
  }

  const renderLabel = ({ label }: Choice<Value>, isSelected: boolean) => (
    <ThemedText
      numberOfLines={1}
      size="Normal"
      textAlign={textAlign}
      color={isSelected ? "textEmphasis" : "textDefault"}
    >
      {label}
    </ThemedText>
  );

  const renderRow = (option: Choice<Value>, index: number, onCloseSheet: () => Promise<void>) => (
    <OptionRow
      option={option}
      label={renderLabel}
      image={option.image}
      height={ROW_HEIGHT}
      isSelected={index === selectedIndex}
      allowToggle
      onPress={() => {
        chosen.current ??= option.value;
        void onCloseSheet();
      }}
    />
  );

  return (
    <OptionsSheet
      show={show}
      options={options}
      getId={({ value }) => value}
      startOffset={Math.max(0, selectedIndex - ROWS_ABOVE_SELECTED) * ROW_HEIGHT}
      components={{
        Header: (
          <View style={styles.header}>
            <ThemedText role="heading" size="Medium" weight="Medium" textAlign="center">
              {title}
            </ThemedText>
            <FieldInfoText>{helpText}</FieldInfoText>
          </View>
        ),
        Row: renderRow,
      }}
      onClose={finish}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 6 * baseUnit, paddingBottom: baseUnit },
});
