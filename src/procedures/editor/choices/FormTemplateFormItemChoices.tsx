import { View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { EditableChoices } from "#/procedures/editor/choices/EditableChoices";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { choiceColors, getLabelledChoices, translateRadioOptionLabels } from "#/procedures/shared/choices";
import { TYPES_WITH_EDITABLE_CHOICES, hasFixedChoices } from "#/procedures/shared/kinds";
import { CheckBox } from "#/ui/controls/CheckBox";
import { ThemedText } from "#/ui/text/ThemedText";

export function FormTemplateFormItemChoices(props: ItemProps) {
  const { type, choices = [] } = props.item;
  const { t } = useTranslation();
  if (props.isFocused && TYPES_WITH_EDITABLE_CHOICES.includes(type)) return <EditableChoices {...props} />;

  return getLabelledChoices(choices)?.map(({ label, color }, index) => (
    <View key={index} style={fieldStyles.line}>
      {type === IFormRowType.Checklist && <CheckBox isChecked={false} size={24} />}
      <ThemedText
        color={color ? choiceColors[color] : "textSupporting"}
        size="Normal"
        textAlign={type === IFormRowType.Checklist ? undefined : "center"}
        style={fieldStyles.lineText}
      >
        {hasFixedChoices(type) ? translateRadioOptionLabels(t, label) : label}
      </ThemedText>
    </View>
  ));
}
