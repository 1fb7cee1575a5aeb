import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getNumberError, isNumberBegun, normalizeDigits, showNumber } from "#/i18n/numbers";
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

const read = (typed: string) => typed.trim() && (normalizeDigits(typed) ?? typed);

export function NumberInput({ row, placeholder, unit, editable, isShaded = false }: Props) {
  const { t } = useTranslation();
  // Kept apart from the row's value: unless that has a fault, it is a number as it is stored, not as it is typed.
  const [lastTyped, setTyped] = useState<string>();
  // The row no longer holds what the person has given up.
  const typed = lastTyped !== undefined && read(lastTyped) === (row.value ?? "") ? lastTyped : undefined;
  const unread = typed ?? (row.lastChange?.fault && row.value);
  const text = unread ?? showNumber(row.value);
  const fault = (unread && getNumberError(t, unread)) || undefined;
  const isBegun = typed !== undefined && isNumberBegun(typed);
  const editing = useEditingEnd(() => {
    setTyped(undefined);
    row.onCommit(fault ? { value: text, fault } : { value: row.value ?? "", isBrokenOff: row.isReadOnly });
  });
  const leadsOn = useRef(false);

  function end() {
    editing.end();
    // Only after saving, which marks its own row as the current one.
    if (leadsOn.current && !fault) row.onScrollToNextUnfilledRow?.();
    leadsOn.current = false;
  }

  return (
    <RowTextInput
      aria-label={row.formItem.label}
      value={text}
      placeholder={placeholder}
      editable={editable}
      errorText={editable && !isBegun ? fault : undefined}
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
      infoTextWrapperStyle={styles.fault}
      rowStyle={[fieldStyles.line, isShaded && styles.shaded]}
      style={row.isReadOnly && !text && fieldStyles.emptyText}
      onFocus={row.onFocus}
      onChangeText={(value) => {
        editing.markTyped();
        setTyped(value);
        row.onEdit({ value: read(value), fault: getNumberError(t, value) ?? undefined });
      }}
      onBlur={end}
      onSubmitEditing={() => {
        leadsOn.current = true;
      }}
    />
  );
}

const styles = StyleSheet.create({
  fault: { paddingHorizontal: 0, paddingBottom: 0 },
  shaded: { borderWidth: 0, backgroundColor: Colors.backgroundShadeLegacy },
});
