import { useRef } from "react";
import { StyleSheet } from "react-native";
import { normalizeDigits } from "#/i18n/numbers";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { useEditingEnd } from "#/procedures/fill/inputs/useEditingEnd";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { Colors } from "#/theme/Colors";
import { RowTextInput } from "#/ui/inputs/RowTextInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  row: KindRowProps;
  placeholder: string;
  unit?: string | null;
  editable: boolean;
  isShaded?: boolean;
}

export function NumberInput({ row, placeholder, unit, editable, isShaded = false }: Props) {
  const text = row.value ?? "";
  const editing = useEditingEnd(editable, () => row.onCommit({ value: normalizeDigits(text) }));
  const leadsOn = useRef(false);

  function end() {
    editing.end();
    // Only after saving, which marks its own row as the current one.
    if (leadsOn.current) row.onScrollToNextUnfilledRow?.();
    leadsOn.current = false;
  }

  return (
    <RowTextInput
      aria-label={row.formItem.label}
      value={text}
      placeholder={placeholder}
      editable={editable}
      androidBlurOnKeyboardDismiss
      keyboardType={ZLKeyboardTypes.AllNumbers}
      returnKeyType={row.onScrollToNextUnfilledRow ? "next" : "done"}
      append={
        unit ? (
          <ThemedText color="textSupporting" size="Small">
            {unit}
          </ThemedText>
        ) : undefined
      }
      rowStyle={[fieldStyles.line, isShaded && styles.shaded]}
      style={row.isReadOnly && !text && fieldStyles.emptyText}
      onFocus={row.onFocus}
      onChangeText={(value) => {
        editing.markTyped();
        row.onEdit({ value });
      }}
      onBlur={end}
      onSubmitEditing={() => {
        leadsOn.current = true;
      }}
    />
  );
}

const styles = StyleSheet.create({
  shaded: { borderWidth: 0, backgroundColor: Colors.backgroundShadeLegacy },
});
