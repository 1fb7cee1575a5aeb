import { StyleSheet } from "react-native";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import { FillRowErrorLine } from "#/procedures/fill/frame/FillRowErrorLine";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { baseUnit } from "#/theme/Dimensions";
import { CheckBox } from "#/ui/controls/CheckBox";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

const CHECKED = "checked";

export function CheckFillRow(row: KindRowProps) {
  const isChecked = row.value === CHECKED;
  return (
    <FieldBox
      row={row}
      head={
        <>
          <Touchable
            role="checkbox"
            aria-checked={isChecked}
            disabled={row.isReadOnly}
            hitSlop={12}
            style={styles.line}
            onPress={() => row.onCommit({ value: isChecked ? "" : CHECKED })}
          >
            <CheckBox isChecked={isChecked} size={24} />
            <ThemedText color="textDefault" size="Normal" style={styles.label}>
              {row.formItem.label}
            </ThemedText>
          </Touchable>
          <FillRowErrorLine {...row} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 1.5 * baseUnit },
  label: { flex: 1 },
});
