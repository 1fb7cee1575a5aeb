import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { TrashIcon } from "#/procedures/editor/icons";
import { FormTemplateFormItemErrorText } from "#/procedures/editor/items/FormTemplateFormItemErrorText";
import { IconButton } from "#/procedures/editor/items/IconButton";
import { LabelInput } from "#/procedures/editor/items/LabelInput";
import { Fonts } from "#/theme/Fonts";

export function FormTemplateFormHeaderItem(props: ItemProps) {
  const { item, isFocused, errorText, actions } = props;
  const { t } = useTranslation();
  // In a browser a press takes the focus from the heading. The button must stay until the press ends.
  const [isPressed, setPressed] = useState(false);

  function askToRemove() {
    setPressed(false);
    actions.askToRemove(item);
  }

  return (
    <>
      <LabelInput
        of={props}
        placeholder={t("procedures-form::items.header.placeholder")}
        spaceBelow={68}
        style={styles.text}
        append={
          (isFocused || isPressed) && (
            <View onPointerDown={() => setPressed(true)} onPointerLeave={() => setPressed(false)}>
              <IconButton icon={TrashIcon} label={t("actions.remove")} onPress={askToRemove} />
            </View>
          )
        }
      />
      <FormTemplateFormItemErrorText text={errorText} />
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: Fonts.sizeBig, fontWeight: Fonts.weightSemiBold } });
