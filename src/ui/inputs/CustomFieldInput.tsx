import { StyleSheet, View } from "react-native";
import { ICustomFieldType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getCustomFieldSelect } from "#/layouts/details";
import { navigation } from "#/platform/navigation/navigation";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { MAX_FORM_CUSTOM_FIELD_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { CustomFieldDateInput } from "#/ui/inputs/CustomFieldDateInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";
import { Dimensions } from "#/theme/Dimensions";

export interface CustomField {
  label: string;
  type: ICustomFieldType;
  /** Of a field with a single choice. */
  options?: readonly string[] | null;
  description?: string | null;
}

interface Props {
  componentId: string;
  customField: CustomField;
  /** The empty text for none. */
  value: string;
  onChange: (value: string) => void;
}

/** The input of a field that the organization has defined. Its value is always a text. */
export function CustomFieldInput({ componentId, customField, value, onChange }: Props) {
  const { t } = useTranslation();
  const { label, type, options, description } = customField;
  const text = {
    "aria-label": label,
    value,
    onChangeText: onChange,
    warningLength: MAX_FORM_CUSTOM_FIELD_CHAR_LIMIT,
  };
  const textPlaceholder = description || t("common::placeholders.text");

  switch (type) {
    case ICustomFieldType.Oneline:
      return <BorderedTextInput {...text} placeholder={textPlaceholder} />;
    case ICustomFieldType.Multiline:
      return <BorderedTextInput {...text} placeholder={textPlaceholder} multiline numberOfLines={2} />;
    case ICustomFieldType.Number:
      return (
        <BorderedTextInput
          {...text}
          placeholder={description || "0"}
          keyboardType={ZLKeyboardTypes.AllNumbers}
        />
      );
    case ICustomFieldType.SingleSelect:
      return (
        <View style={styles.row}>
          <ResettableSectionRow
            aria-label={`${label}, ${value || t("common::actions.choose")}`}
            label={value}
            labelNormal
            content={value ? undefined : t("common::actions.choose")}
            hasValue={!!value}
            showTopBorder
            showBottomBorder
            onReset={() => onChange("")}
            onPress={() =>
              void navigation.push(
                componentId,
                getCustomFieldSelect({
                  selectedOption: value,
                  options: [...(options ?? [])],
                  label,
                  onChange,
                }),
              )
            }
          />
        </View>
      );
    case ICustomFieldType.Date:
    case ICustomFieldType.Datetime:
      return (
        <CustomFieldDateInput
          label={label}
          value={value}
          isDateAndTime={type === ICustomFieldType.Datetime}
          onDateChange={onChange}
        />
      );
    default:
      // A type that the service has added since.
      return null;
  }
}

// Its lines are as long as the boxes of the other inputs.
const styles = StyleSheet.create({ row: { marginHorizontal: -Dimensions.baseUnit } });
