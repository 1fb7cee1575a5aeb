import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { useEntityTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";
import { FormTemplateFormItemErrorText } from "#/procedures/editor/items/FormTemplateFormItemErrorText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Dots } from "#/theme/icons/barIcons";
import { Touchable } from "#/ui/controls/Touchable";
import { MAX_FORM_TITLE_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { endsWithReturn } from "#/ui/inputs/endsWithReturn";
import type { RowTextInputProps } from "#/ui/inputs/RowTextInput";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";

interface Props extends Pick<
  RowTextInputProps,
  "editable" | "inputRef" | "onChangeText" | "onFocus" | "onBlur"
> {
  title: string;
  errorText?: string;
  onShowMoreOptions?: () => void;
}

export function FormTemplateFormTitleHeader({ title, errorText, onShowMoreOptions, ...input }: Props) {
  const { t, labels } = useTexts();
  const placeholder = useEntityTitlePlaceholders().procedure || t("procedures::enterProcedureName", labels);
  return (
    <View style={styles.header}>
      <UnderlineTextInput
        {...input}
        {...endsWithReturn}
        multiline
        value={title}
        placeholder={placeholder}
        warningLength={MAX_FORM_TITLE_CHAR_LIMIT}
        append={
          onShowMoreOptions && (
            <Touchable aria-label={t("more")} hitSlop={10} onPress={onShowMoreOptions}>
              <Dots fill={Colors.iconDefault} />
            </Touchable>
          )
        }
      />
      <FormTemplateFormItemErrorText text={errorText} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 1.5 * baseUnit, backgroundColor: Colors.backgroundDefault },
});
