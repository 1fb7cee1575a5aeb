import { StyleSheet } from "react-native";
import { Dimensions } from "#/theme/Dimensions";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props<Value> {
  show: boolean;
  title: string;
  options: readonly { value: Value; label: string }[];
  selected?: string | null;
  onChange: (value: Value) => void;
  onClose: () => void;
}

/** One of a few values. A choice is handed on while the sheet closes. */
export const ChoiceSheet = <Value extends string>({ title, selected, onChange, ...sheet }: Props<Value>) => (
  <OptionsSheet
    {...sheet}
    getId={({ value }) => value}
    components={{
      Header: (
        <ThemedText role="heading" size="Medium" weight="Medium" textAlign="center" style={styles.title}>
          {title}
        </ThemedText>
      ),
      Row: renderRow(selected, onChange),
    }}
  />
);

type Option<Value> = Props<Value>["options"][number];

const renderLabel = ({ label }: Option<string>, isSelected: boolean) => (
  <ThemedText numberOfLines={1} size="Normal" color={isSelected ? "textEmphasis" : "textDefault"}>
    {label}
  </ThemedText>
);

function renderRow<Value extends string>(
  selected: Props<Value>["selected"],
  onChange: (value: Value) => void,
) {
  return (
    option: Option<Value>,
    index: number,
    onCloseSheet: () => Promise<void>,
    all: readonly unknown[],
  ) => (
    <OptionRow
      option={option}
      height={50}
      isSelected={option.value === selected}
      showBottomBorder={index < all.length - 1}
      label={renderLabel}
      onPress={() => {
        void onCloseSheet();
        onChange(option.value);
      }}
    />
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: Dimensions.baseUnit } });
