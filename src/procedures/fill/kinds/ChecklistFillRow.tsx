import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { FieldBox } from "#/procedures/fill/frame/FieldBox";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { parseChecklist, toggleChoice } from "#/procedures/shared/checklist";
import { withFormerChoices } from "#/procedures/shared/choices";
import { CheckBox } from "#/ui/controls/CheckBox";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

export function ChecklistFillRow(row: KindRowProps) {
  const checked = parseChecklist(row.value);
  return (
    <FieldBox row={row}>
      {withFormerChoices(row.formItem.choices, checked).map(({ label }, index) => {
        const isChecked = checked.includes(label);
        return (
          <Touchable
            key={index}
            role="checkbox"
            aria-checked={isChecked}
            disabled={row.isReadOnly}
            style={fieldStyles.line}
            onPress={() => row.onCommit(toggleChoice(checked, label))}
          >
            <CheckBox isChecked={isChecked} size={24} />
            <ThemedText
              color="textDefault"
              size="Normal"
              style={[fieldStyles.lineText, row.isReadOnly && !isChecked && fieldStyles.faded]}
            >
              {label}
            </ThemedText>
          </Touchable>
        );
      })}
    </FieldBox>
  );
}
