import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { GrowingInput } from "#/procedures/fields/GrowingInput";
import { useEditingEnd } from "#/procedures/fill/inputs/useEditingEnd";
import type { KindRowProps } from "#/procedures/fill/KindRowProps";
import { useMultilineInputMaxHeight } from "#/ui/hooks/useMultilineInputMaxHeight";
import { MAX_DESCRIPTION_CHAR_LIMIT } from "#/ui/inputs/characterLimits";

interface Props {
  row: KindRowProps;
  field: "value" | "notes";
  placeholder: string;
  autoFocus?: boolean;
}

export function LongTextInput({ row, field, placeholder, autoFocus }: Props) {
  const maxHeight = useMultilineInputMaxHeight();
  const text = row[field] ?? "";
  const editable = !row.isReadOnly;
  // Blanks alone would count as an answer.
  const editing = useEditingEnd(() => row.onCommit({ [field]: text.trim() && text }), {
    savesWhenPutAway: true,
  });
  return (
    <GrowingInput
      aria-label={field === "value" ? row.formItem.label : placeholder}
      value={text}
      placeholder={placeholder}
      editable={editable}
      autoFocus={autoFocus}
      androidBlurOnKeyboardDismiss
      warningLength={MAX_DESCRIPTION_CHAR_LIMIT}
      scrollViewRef={row.parentScrollViewRef}
      spaceBelow={row.parentScrollViewExtraHeight}
      rowStyle={fieldStyles.line}
      style={editable ? { maxHeight } : !text && fieldStyles.emptyText}
      onFocus={row.onFocus}
      onChangeText={(typed) => {
        editing.markTyped();
        row.onEdit({ [field]: typed });
      }}
      onBlur={editing.end}
    />
  );
}
