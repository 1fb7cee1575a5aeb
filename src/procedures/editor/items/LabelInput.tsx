import { useState } from "react";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { endsWithReturn } from "#/ui/inputs/endsWithReturn";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { GrowingInput } from "#/procedures/fields/GrowingInput";
import { MAX_FORM_TITLE_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import type { RowTextInputProps } from "#/ui/inputs/RowTextInput";

interface Props extends Pick<RowTextInputProps, "placeholder" | "prepend" | "append" | "style" | "rowStyle"> {
  of: ItemProps;
  spaceBelow: number;
}

/** The input for an item's name. It takes the keyboard if the item was just added. */
export function LabelInput({ of: { item, isFocused, scrollViewRef, actions }, rowStyle, ...input }: Props) {
  const [autoFocus] = useState(isFocused);
  return (
    <GrowingInput
      {...input}
      {...endsWithReturn}
      value={item.label}
      autoFocus={autoFocus}
      warningLength={MAX_FORM_TITLE_CHAR_LIMIT}
      scrollViewRef={scrollViewRef}
      rowStyle={[fieldStyles.bareInput, rowStyle]}
      onChangeText={(label) => actions.change(item.localId, { label })}
      onFocus={() => actions.focus(item.localId)}
      onBlur={() => actions.endEditing(item)}
    />
  );
}
