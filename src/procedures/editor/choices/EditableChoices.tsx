import { useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import type { ProcedureChoice } from "#/data/store/formTemplateForm";
import { useTranslation } from "#/i18n/i18n";
import { getFormTemplateFormChoicesReorder } from "#/layouts/procedures";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { navigation } from "#/platform/navigation/navigation";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { ReorderIcon } from "#/procedures/editor/icons";
import { endsWithReturn } from "#/ui/inputs/endsWithReturn";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { GrowingInput } from "#/procedures/fields/GrowingInput";
import { TextButton } from "#/procedures/fields/TextButton";
import { Colors } from "#/theme/Colors";
import { makePlusIconText } from "#/ui/avatars/PlusCountBubble";
import { CheckBox } from "#/ui/controls/CheckBox";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import type { RowTextInputProps } from "#/ui/inputs/RowTextInput";

/** Typing into the last choice appends an empty one. */
export function EditableChoices({ componentId, item, scrollViewRef, actions }: ItemProps) {
  const { choices = [] } = item;
  const { t } = useTranslation();
  /** The index of the choice that has the keyboard, or should get it. */
  const [current, setCurrent] = useState<number>();
  const change = (changed: ProcedureChoice[]) => actions.change(item.localId, { choices: changed });

  function rename(place: number, label: string) {
    const renamed = choices.map((choice, index) => (index === place ? { ...choice, label } : choice));
    change(place === choices.length - 1 ? [...renamed, { label: "" }] : renamed);
  }

  function add() {
    change([...choices, { label: "" }]);
    setCurrent(choices.length);
  }

  function remove(place: number) {
    change(choices.filter((_choice, index) => index !== place));
    // A phone's keyboard stays up. What is typed next belongs to the same choice, which has moved up.
    if (current !== undefined && place < current) setCurrent(current - 1);
  }

  const reorder = () =>
    void navigation.push(
      componentId,
      getFormTemplateFormChoicesReorder({ items: choices, title: item.label, onReorder: change }),
    );

  return (
    <>
      {choices.map(({ label }, index) => (
        <ChoiceInput
          key={index}
          value={label}
          placeholder={t("procedures-form::optionNumber", { number: index + 1 })}
          takesKeyboard={index === current}
          scrollViewRef={scrollViewRef}
          prepend={item.type === IFormRowType.Checklist && <CheckBox isChecked={false} size={24} />}
          append={
            // Another one, once a choice is gone: a double tap removes one.
            <CloseIconButton key={choices.length} onPress={() => remove(index)} />
          }
          onFocus={() => setCurrent(index)}
          onBlur={() => setCurrent((latest) => (latest === index ? undefined : latest))}
          onChangeText={(text) => rename(index, text)}
          onSubmitEditing={() => (index < choices.length - 1 ? setCurrent(index + 1) : hideKeyboard())}
        />
      ))}
      <View style={styles.actions}>
        <TextButton text={makePlusIconText(t("procedures-form::actions.addOption"))} onPress={add} />
        {choices.length > 1 && (
          <TextButton
            icon={<ReorderIcon size={18} fill={Colors.iconEmphasis} />}
            text={t("procedures-form::actions.reorderOptions")}
            onPress={reorder}
          />
        )}
      </View>
    </>
  );
}

interface InputProps extends RowTextInputProps, Pick<ItemProps, "scrollViewRef"> {
  takesKeyboard: boolean;
}

function ChoiceInput({ takesKeyboard, ...props }: InputProps) {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (takesKeyboard) input.current?.focus();
  }, [takesKeyboard]);
  return (
    <GrowingInput
      {...endsWithReturn}
      {...props}
      inputRef={input}
      returnKeyType="next"
      submitBehavior="submit"
      enablesReturnKeyAutomatically
      spaceBelow={48}
      rowStyle={fieldStyles.line}
    />
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
});
